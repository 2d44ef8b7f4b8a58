import type { Routes } from "../../components/page/routes";
import { loadGuides } from "./deposit/guides/load";

const manualSteps = () => import("./deposit/manual/Steps");

/** The wallet's screens. They open both in the home tab and in the counter's tab ("loket"). */
export const walletRoutes = {
  home: { load: () => import("./savings/WalletDetails"), title: "Tabungan" },
  "Tarik Tabungan": {
    load: () => import("./transfer/Cashout"),
    title: ({ title = "Tarik Tabungan" }) => title,
  },
  "Setor Tabungan": { load: () => import("./deposit/Cashin") },
  "Sumber Dana": { load: () => import("./deposit/FundSource") },
  "Belum Dibayar": { load: () => import("./deposit/UnpaidList") },
  mutation: { load: () => import("./history/Mutation"), title: "Mutasi Tabungan" },
  "Pilih Tujuan": { load: () => import("./destinations/TransferList") },
  coming_soon: { load: () => import("./history/ComingSoon"), title: "Segera Hadir" },
  "Detail Transaksi": { load: () => import("./receipt/MutationDetails"), title: "Detail Mutasi" },
  CaraCashin: { load: () => import("./deposit/guides/CaraCashin"), title: "Tata Cara Setor" },
  CaraCashinDet: { load: loadGuides, title: "" },
  CashinManual: { load: () => import("./deposit/manual/CashinManual"), title: "BCA Manual Transfer" },
  ATM: { load: manualSteps, title: "ATM Transfer" },
  IBanking: { load: manualSteps, title: "Internet Banking" },
  MBanking: { load: manualSteps, title: "Mobile Banking" },
  CashinManualReport: { load: () => import("./deposit/manual/CashinManualReport"), title: "Laporkan Setoran" },
  UnverifiedList: { load: () => import("./deposit/manual/UnverifiedList"), title: "Belum Diverifikasi" },
  "Pembayaran E-Wallet": { load: () => import("./deposit/Ewallet") },
  pin: { load: () => import("./pin/PIN"), title: "Masukkan PIN" },
  payment: { load: () => import("./code/PaymentCode"), title: "Scan Pembayaran" },
} satisfies Routes;

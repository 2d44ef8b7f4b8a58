import type { Routes } from "../../components/base/routes";

/** The wallet; it stands in the home stack and in that of bill payments. */
export const walletRoutes = {
  home: { load: () => import("./savings/WalletDetails"), title: "Tabungan" },
  "Tarik Tabungan": { title: ({ title = "Tarik Tabungan" }) => title },
  "Setor Tabungan": {},
  "Sumber Dana": {},
  "Belum Dibayar": {},
  mutation: { load: () => import("./history/Mutation"), title: "Mutasi Tabungan" },
  "Pilih Tujuan": { load: () => import("./destinations/TransferList") },
  coming_soon: { load: () => import("./history/ComingSoon"), title: "Segera Hadir" },
  "Detail Transaksi": { load: () => import("./receipt/MutationDetails"), title: "Detail Mutasi" },
  CaraCashin: { title: "Tata Cara Setor" },
  CaraCashinDet: { title: "" },
  CashinManual: { title: "BCA Manual Transfer" },
  ATM: { title: "ATM Transfer" },
  IBanking: { title: "Internet Banking" },
  MBanking: { title: "Mobile Banking" },
  CashinManualReport: { title: "Laporkan Setoran" },
  UnverifiedList: { title: "Belum Diverifikasi" },
  "Pembayaran E-Wallet": {},
  pin: { load: () => import("./pin/PIN"), title: "Masukkan PIN" },
  payment: { load: () => import("./code/Payment"), title: "Scan Pembayaran" },
} satisfies Routes;

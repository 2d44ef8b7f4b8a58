import type { Routes } from "../../components/page/routes";
import { PurchaseHistoryButton } from "./history/PurchaseHistoryButton";

const load = () => import("./screens/Counter");
const right = PurchaseHistoryButton;

/**
 * The screens of the counter (loket), where users buy phone credit and the like, and pay bills. Most routes open the
 * same screen, which finds its content in `services` by the route's name.
 */
export const loketRoutes = {
  loketpage: { load: () => import("./screens/LoketHome"), title: "Loket", header: false },
  "Pulsa HP": { load, right },
  "Tagihan HP": { load, right },
  Listrik: { load, right },
  "E-Wallet": { load, right },
  Telkom: { load, right },
  BPJS: { load, right },
  Internet: { load, right },
  "E-Money": { load, right },
  "Pilih E-Wallet/E-Money": { load: () => import("./screens/EwalletList") },
  Kontak: { load: () => import("./screens/ContactList") },
  "Transaksi Loket": { load: () => import("./screens/TrxList") },
  "Detail Transaksi Loket": { load: () => import("./screens/TrxDetails") },
  PDAM: { load },
  Finance: { load },
  PBB: { load },
  Samsat: { load },
} satisfies Routes;

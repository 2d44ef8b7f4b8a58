import type { Routes } from "../../components/page/routes";

const title = "Detail Pembayaran";

/** The cart's screens, from the saved bills to the instructions for paying them outside the application. */
export const cartRoutes = {
  "list-payment-cart": { load: () => import("./screens/PaymentCartScreen"), title: "Rencana Pembayaran" },
  "select-bank-va": { load: () => import("./screens/SelectBankScreen"), title: "Pilih Bank" },
  "detail-bank-va": { load: () => import("./screens/DetailPembayaranVA"), title },
  "detail-qris": { load: () => import("./screens/DetailPembayaranQris"), title },
  "detail-wallet": { load: () => import("./screens/DetailPembayaranWallet"), title },
} satisfies Routes;

export const paymentRoute = { load: () => import("./screens/PaymentScreen"), title: "Pembayaran" };

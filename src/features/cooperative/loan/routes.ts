import type { Routes } from "../../../components/page/routes";

export const loanRoutes = {
  loan: { load: () => import("./screens/Loan"), title: "Pinjaman", header: false },
  create_loan: { load: () => import("./screens/CreateLoan"), title: "Mulai Pinjaman Baru" },
  loan_confirmation: { load: () => import("./screens/LoanConfirmation"), title: "Konfirmasi Pinjaman" },
  select_store: { load: () => import("./screens/SelectStore"), title: "Pilih Toko" },
  select_item: { load: () => import("./screens/SelectItem"), title: "Pilih Barang" },
  credit_confirmation: { load: () => import("./screens/CreditConfirmation"), title: "Konfirmasi Kredit" },
  credit_address: { load: () => import("./screens/AddAddress"), title: "Pengiriman Barang" },
  detail_loan: {
    load: () => import("./screens/DetailLoan"),
    title: ({ title = "Pinjaman Anda" }) => title,
  },
  list_loan: { load: () => import("./screens/ListLoan"), title: "Pinjaman Anda" },
  loan_payment_method: { load: () => import("./screens/PaymentMethod"), title: "Pilih Metode Pembayaran" },
  loan_payment_summary: { load: () => import("./screens/PaymentSummary"), title: "Pembayaran" },
  loan_payment_histories: { load: () => import("./screens/PaymentHistories"), title: "Riwayat Pembayaran" },
} satisfies Routes;

import { amount, number, type Place, shortNumber } from "./ways";

const open = (bank: string) => `Buka halaman internet banking ${bank}.`;
const signIn = "Masuk dengan user ID dan password Anda.";
const finish = "Ikuti petunjuk di halaman bank Anda sampai transaksi selesai.";

export const internetBanking: Place[] = [
  {
    title: "BRI Internet Banking",
    bank: "BRI",
    steps: [
      open("BRI"),
      signIn,
      'Pilih menu "Pembayaran".',
      'Pilih menu "BRIVA".',
      number,
      "Contoh: 262150000000201",
      amount,
      finish,
    ],
  },
  {
    title: "BNI iBank Personal",
    bank: "BNI",
    steps: [
      open("BNI"),
      signIn,
      'Pilih menu "Transfer", lalu "Tambah Rekening Tujuan".',
      number,
      "Contoh: 8808000000000201",
      'Pilih menu "Transfer Antar Rekening BNI".',
      "Pilih rekening tujuan yang baru Anda tambahkan.",
      amount,
      finish,
    ],
  },
  {
    title: "Mandiri Internet",
    bank: "Mandiri",
    steps: [
      open("Mandiri"),
      signIn,
      'Pilih menu "Bayar".',
      'Pilih menu "Multipayment".',
      "Pilih penyedia jasa Xendit dengan kode yang sama dengan 5 angka pertama nomor Virtual Account Anda.",
      number,
      "Contoh: 8890800000000201",
      amount,
      finish,
    ],
  },
  {
    title: "PermataNet",
    bank: "Permata",
    steps: [
      open("Permata"),
      signIn,
      'Pilih menu "Pembayaran Tagihan".',
      'Pilih menu "Virtual Account".',
      number,
      "Contoh: 8214000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "BSI Internet Banking",
    bank: "BSI",
    steps: [
      open("BSI"),
      signIn,
      'Pilih menu "Pembayaran", lalu "Institusi".',
      "Pilih Xendit dengan kode institusinya.",
      shortNumber,
      "Contoh: 000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "BJB Internet Banking",
    bank: "BJB",
    steps: [
      open("BJB"),
      signIn,
      'Pilih menu "Virtual Account".',
      shortNumber,
      "Contoh: 000000000201",
      amount,
      "Periksa rincian, lalu konfirmasi transaksi Anda.",
      "Transaksi Anda selesai.",
    ],
  },
];

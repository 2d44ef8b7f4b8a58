import { amount, number, type Place, shortNumber } from "./ways";

const signIn = (app: string) => `Masuk ke aplikasi ${app}.`;
const finish = "Ikuti petunjuk di aplikasi bank Anda sampai transaksi selesai.";

export const mobileBanking: Place[] = [
  {
    title: "BRI Mobile",
    bank: "BRI",
    steps: [
      signIn("BRI Mobile"),
      'Pilih menu "Pembayaran".',
      'Pilih menu "BRIVA".',
      number,
      "Contoh: 262150000000201",
      amount,
      finish,
    ],
  },
  {
    title: "BNI Mobile",
    bank: "BNI",
    steps: [
      signIn("BNI Mobile"),
      'Pilih menu "Transfer".',
      'Pilih menu "Virtual Account Billing".',
      "Pilih rekening yang Anda gunakan.",
      number,
      "Contoh: 8808000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "Livin' Mandiri",
    bank: "Mandiri",
    steps: [
      signIn("Livin' Mandiri"),
      'Pilih menu "Bayar".',
      'Pilih menu "Multipayment".',
      "Cari dan pilih penyedia jasa Xendit.",
      "Pastikan kodenya sama dengan 5 angka pertama nomor Virtual Account Anda.",
      number,
      "Contoh: 8890800000000201",
      amount,
      'Tekan "Lanjutkan" dan periksa rincian pembayaran.',
      "Masukkan PIN Anda.",
      finish,
    ],
  },
  {
    title: "Permata Mobile X",
    bank: "Permata",
    steps: [
      signIn("Permata Mobile X"),
      'Pilih menu "Bayar Tagihan".',
      'Pilih menu "Virtual Account".',
      "Pilih rekening yang Anda gunakan.",
      number,
      "Contoh: 8214000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "BSI Mobile",
    bank: "BSI",
    steps: [
      signIn("BSI Mobile"),
      'Pilih menu "Bayar".',
      'Pilih menu "Institusi".',
      "Cari dan pilih Xendit dengan kode institusinya.",
      shortNumber,
      "Contoh: 000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "BJB Mobile",
    bank: "BJB",
    steps: [
      signIn("BJB Mobile"),
      'Pilih menu "Pembayaran".',
      'Pilih menu "Virtual Account".',
      shortNumber,
      "Contoh: 000000000201",
      amount,
      "Periksa rincian, lalu konfirmasi transaksi dengan PIN Anda.",
      "Transaksi Anda selesai.",
    ],
  },
];

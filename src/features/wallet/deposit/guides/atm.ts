import { amount, number, type Place } from "./ways";

const card = (bank: string) => `Masukkan kartu ATM ${bank} dan PIN Anda.`;
const finish = "Ikuti petunjuk di layar ATM sampai transaksi selesai.";

export const atm: Place[] = [
  {
    title: "ATM BRI",
    bank: "BRI",
    steps: [
      card("BRI"),
      'Pilih menu "Transaksi Lain".',
      'Pilih menu "Pembayaran".',
      'Pilih menu "Lainnya".',
      'Pilih menu "BRIVA".',
      number,
      "Contoh: 262150000000201",
      finish,
    ],
  },
  {
    title: "ATM BNI",
    bank: "BNI",
    steps: [
      card("BNI"),
      'Pilih "Menu Lainnya".',
      'Pilih menu "Transfer".',
      "Pilih jenis rekening yang Anda gunakan.",
      'Pilih menu "Virtual Account Billing".',
      number,
      "Contoh: 8808000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "ATM Mandiri",
    bank: "Mandiri",
    steps: [
      card("Mandiri"),
      'Pilih menu "Bayar/Beli".',
      'Pilih menu "Lainnya", lalu "Multipayment".',
      "Masukkan kode penyedia jasa Xendit, yaitu 5 angka pertama nomor Virtual Account Anda.",
      number,
      "Contoh: 8890800000000201",
      amount,
      finish,
    ],
  },
  {
    title: "ATM Permata",
    bank: "Permata",
    steps: [
      card("Permata"),
      'Pilih menu "Transaksi Lainnya".',
      'Pilih menu "Pembayaran".',
      'Pilih menu "Pembayaran Lainnya".',
      'Pilih menu "Virtual Account".',
      number,
      "Contoh: 8214000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "ATM BSI",
    bank: "BSI",
    steps: [
      card("BSI"),
      'Pilih menu "Pembayaran", lalu "Institusi".',
      "Masukkan kode institusi Xendit, diikuti nomor Virtual Account yang tampil di aplikasi {app}.",
      "Contoh: 9347000000000201",
      amount,
      finish,
    ],
  },
  {
    title: "ATM BJB",
    bank: "BJB",
    steps: [
      card("BJB"),
      'Pilih menu "Transaksi Lainnya".',
      'Pilih menu "Virtual Account".',
      number,
      "Contoh: 1234000000000201",
      amount,
      finish,
    ],
  },
];

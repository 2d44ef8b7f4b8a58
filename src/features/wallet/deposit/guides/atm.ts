import { amount, finish, number, type Place } from "./ways";

const card = (bank: string) => `Masukkan kartu ATM ${bank} dan PIN Anda`;
const end = finish("mesin ATM");

export const atm: Place[] = [
  {
    title: "ATM BRI",
    bank: "BRI",
    steps: [
      card("BRI"),
      'Pilih menu "Transaksi Lain", lalu "Pembayaran"',
      'Pilih menu "Lainnya"',
      'Pilih menu "BRIVA"',
      'Pilih menu "Virtual Account Billing"',
      number,
      "Contoh 262150000000201",
      end,
    ],
  },
  {
    title: "ATM BNI",
    bank: "BNI",
    steps: [
      card("BNI"),
      'Pilih "Menu Lainnya"',
      'Pilih menu "Transfer"',
      "Pilih jenis rekening yang Anda gunakan",
      'Pilih menu "Ke Rekening BNI"',
      number,
      "Contoh 8808000000000201",
      amount,
      end,
    ],
  },
  {
    title: "ATM Mandiri",
    bank: "Mandiri",
    steps: [
      card("Mandiri"),
      'Pilih menu "Bayar/Beli"',
      'Pilih menu "Lainnya", lalu "Multipayment"',
      "Masukkan kode 88908",
      number,
      "Contoh 8890800000000201",
      amount,
      end,
    ],
  },
  {
    title: "ATM Permata",
    bank: "Permata",
    steps: [
      card("Permata"),
      'Pilih menu "Transaksi Lainnya"',
      'Pilih menu "Pembayaran"',
      'Pilih menu "Pembayaran Lainnya"',
      'Pilih menu "Virtual Account"',
      number,
      "Contoh 8214000000000201",
      amount,
      end,
    ],
  },
  {
    title: "ATM BSI",
    bank: "BSI",
    steps: [
      card("BSI"),
      'Pilih menu "Pembayaran"',
      'Pilih menu "Institusi", lalu Xendit (kode 9347)',
      number,
      "Contoh 9347000000000201",
      end,
    ],
  },
  {
    title: "ATM BJB",
    bank: "BJB",
    steps: [
      card("BJB"),
      'Pilih menu "Transaksi Lainnya"',
      'Pilih menu "Virtual Account"',
      number,
      "Contoh 1234000000000201",
      amount,
      end,
    ],
  },
];

import { amount, confirmed, finish, number, type Place, shortNumber } from "./ways";

const open = (bank: string) => `Buka halaman internet banking ${bank}`;
const signIn = "Masuk dengan user ID dan password Anda";

const bjb = [
  open("BJB"),
  signIn,
  'Pilih menu "Virtual Account"',
  "Pilih rekening yang Anda gunakan",
  shortNumber,
  "Contoh 000000000000201",
];

export const internetBanking: Place[] = [
  {
    title: "BRI Internet Banking",
    bank: "BRI",
    steps: [
      open("BRI"),
      signIn,
      'Pilih menu "Pembayaran"',
      'Pilih menu "BRIVA"',
      number,
      "Contoh 262150000000201",
      amount,
      finish("BRI Internet Banking"),
    ],
  },
  {
    title: "BNI iBank Personal",
    bank: "BNI",
    steps: [
      open("BNI"),
      signIn,
      'Pilih menu "Transfer"',
      'Pilih "Tambah Rekening Tujuan"',
      'Pilih "Transfer Antar Rekening BNI"',
      "Beri nama rekening tujuan",
      number,
      "Contoh 8808000000000201",
      finish("BNI iBank Personal"),
    ],
  },
  {
    title: "Mandiri Internet",
    bank: "Mandiri",
    steps: [
      open("Mandiri"),
      signIn,
      'Pilih menu "Bayar"',
      'Pilih menu "Multipayment"',
      "Pilih rekening yang Anda gunakan",
      'Pilih penyedia jasa "Xendit 88908"',
      number,
      "Contoh 8890800000000201",
      finish("Mandiri Internet"),
    ],
  },
  {
    title: "PermataNet",
    bank: "Permata",
    steps: [
      open("Permata"),
      signIn,
      'Pilih menu "Pembayaran Tagihan"',
      'Pilih menu "Virtual Account"',
      number,
      "Contoh 8214000000000201",
      amount,
      finish("PermataNet"),
    ],
  },
  {
    title: "BSI Internet Banking",
    bank: "BSI",
    steps: [
      open("BSI"),
      signIn,
      'Pilih menu "Pembayaran", lalu "Institusi"',
      'Masukkan institusi "Xendit (kode 9347)"',
      `${number} tanpa kode institusi (tanpa 4 digit pertama)`,
      "Contoh 000000000000201",
      amount,
      finish("BSI Internet Banking"),
    ],
  },
  {
    title: "BJB Internet Banking",
    bank: "BJB",
    steps: [...bjb, ...confirmed],
    billSteps: [...bjb, amount, finish("BJB Internet Banking")],
  },
];

import { amount, confirmed, finish, number, type Place, shortNumber } from "./ways";

const signIn = (app: string) => `Masuk ke Aplikasi ${app}`;
const end = (app: string) => finish(`Aplikasi ${app}`);

const bjb = [
  signIn("BJB Mobile"),
  'Pilih menu "Pembayaran"',
  'Pilih menu "Virtual Account"',
  shortNumber,
  "Contoh 000000000000201",
  amount,
];

export const mobileBanking: Place[] = [
  {
    title: "BRI Mobile",
    bank: "BRI",
    steps: [
      signIn("BRI Mobile"),
      'Pilih menu "Pembayaran"',
      'Pilih menu "BRIVA"',
      number,
      "Contoh 262150000000201",
      amount,
      end("BRI Mobile"),
    ],
  },
  {
    title: "BNI Mobile",
    bank: "BNI",
    steps: [
      signIn("BNI Mobile"),
      'Pilih menu "Virtual Account Billing"',
      "Pilih rekening yang Anda gunakan",
      'Pilih "Input Baru"',
      number,
      "Contoh 8808000000000201",
      amount,
      end("BNI Mobile"),
    ],
  },
  {
    title: "Livin' Mandiri",
    bank: "Mandiri",
    steps: [
      signIn("Livin' Mandiri"),
      'Pilih menu "Bayar"',
      'Pilih "Buat Pembayaran Baru"',
      'Pilih menu "Multipayment"',
      "Tekan pilihan penyedia jasa",
      'Pilih penyedia jasa "Xendit 88908"',
      'Pilih "Tambah Sebagai Nomor Baru"',
      number,
      "Contoh 8890800000000201",
      amount,
      end("Livin' Mandiri"),
    ],
  },
  {
    title: "Permata Mobile X",
    bank: "Permata",
    steps: [
      signIn("Permata Mobile X"),
      'Pilih menu "Bayar Tagihan"',
      'Pilih menu "Virtual Account"',
      number,
      "Contoh 8214000000000201",
      "Pilih rekening yang Anda gunakan",
      amount,
      end("Permata Mobile X"),
    ],
  },
  {
    title: "BSI Mobile",
    bank: "BSI",
    steps: [
      signIn("BSI Mobile"),
      'Pilih menu "Bayar"',
      'Pilih menu "Institusi"',
      "Pilih rekening yang Anda gunakan",
      'Masukkan institusi "Xendit (kode 9347)"',
      shortNumber,
      "Contoh 000000000000201",
      end("BSI Mobile"),
    ],
  },
  { title: "BJB Mobile", bank: "BJB", steps: [...bjb, ...confirmed], billSteps: [...bjb, end("BJB Mobile")] },
];

import { memberWithPocket } from "../../backend/services/cooperative";
import { db } from "../../backend/state";

/** The taps by which a user gets from the home screen to a payment. */
export interface Way {
  /** The end of the address to which the payment is sent. */
  path: string;
  /** The texts to tap, and the fields to fill in before the PIN. */
  steps: (string | [field: string, text: string])[];
  /** A text that shows on the screen after a success. */
  reads: string;
  /** Prepares the stand-in services' data. */
  arrange?: () => void;
  /** The name of the field for the PIN, if the page has one of its own in place of the PIN pad. */
  pinField?: string;
}

const transfer = (path: string, kind: string, destination: string, number: [field: string, text: string]): Way => ({
  path,
  steps: [
    ...["Lihat Tabungan", "Transfer", kind, destination],
    number,
    "Cek",
    ["Nominal Transfer", "100000"],
    "Lanjutkan",
  ],
  reads: "Detail Mutasi",
});

/** Lets Siti follow a child whom the school has accepted, and gives the child's number. */
function acceptedChild(): string {
  const child = db.candidates.find(({ status }) => status === 2);
  child?.users.push(1);
  return child?.nup ?? "";
}

/** The way to each request that moves money. */
export const moneyWays = {
  "a transfer to a user": transfer("/transfer/inhouse", "Transfer Sesama Pesantren", "Pengguna Dunavi", [
    "Nomor Rekening",
    "1010000002",
  ]),
  "a transfer to a shop": transfer("/transfer/mpos", "Transfer Mitra Lumora", "Mitra Dunavi", [
    "Nomor Rekening",
    "3010000001",
  ]),
  "a transfer to a pupil's card": transfer("/debit/other", "Transfer Santri", "Kartu Santri", [
    "NIS Santri",
    "20260090",
  ]),
  "a transfer to a bank": transfer("/transfer/interbank", "Transfer Bank", "Bank BCA", [
    "Nomor Rekening",
    "1234567890",
  ]),
  "a top-up of a pupil's card": {
    path: "/students/debit",
    steps: ["Hafidz Hakim", "Saldo", "Setor", ["Jumlah Pengisian", "25000"], "Lanjutkan Pembayaran"],
    reads: "Pengisian uang saku Santri berhasil.",
  },
  "a withdrawal from a pupil's card": {
    path: "/students/credit",
    steps: ["Hafidz Hakim", "Saldo", "Tarik", ["Nominal Penarikan", "10000"], "Lanjutkan"],
    reads: "Penarikan uang saku Santri berhasil.",
  },
  "a payment of tuition": {
    path: "/bill/payment",
    steps: ["Hafidz Hakim", "Syahriah", "Lanjutkan Pembayaran", "Bayar"],
    reads: "Pembayaran tagihan pendidikan berhasil.",
  },
  "a payment of an installment": {
    path: "/bill/payment/installment",
    steps: ["Hafidz Hakim", "Syahriah", "Cicilan", "Uang Gedung", "Lunasi", "Bayar Sekarang"],
    pinField: "Masukkan PIN Anda",
    reads: "Pembayaran tagihan pendidikan berhasil.",
  },
  "a top-up of an e-wallet": {
    path: "/e-wallet/purchase",
    steps: ["Loket", "E-Wallet", "OVO", "50.000", "Ya"],
    pinField: "Masukkan PIN Anda",
    reads: "Transaksi Berhasil!",
  },
  "a payment of a water bill": {
    path: "/pdam/payment",
    steps: ["Loket", "PDAM", ["ID Pelanggan", "110022"], "PDAM Kota Semarang", "Ya"],
    pinField: "Masukkan PIN Anda",
    reads: "Transaksi Berhasil!",
  },
  "a payment of a place at a school": {
    path: "/payment/eva",
    arrange: acceptedChild,
    steps: ["Daftar Peserta Didik Baru", "Husna Fauzan", "Daftar Ulang", "Bayar", "Saldo Dunavi", "Bayar Sekarang"],
    reads: "Terimakasih atas pembayaran Anda!",
  },
  "a payment of zakat": {
    path: "/zakat/payment",
    steps: [
      "ZISWAF",
      "Zakat Sekarang",
      "Pilih Jenis Zakat, Belum dipilih",
      "Penghasilan",
      "Pilih Amil Zakat, Belum dipilih",
      "LAZ Baitul Vanora",
      ["Pendapatan per bulan", "5000000"],
      "Bayar",
      "Dengan ini saya menyetujui pembayaran zakat secara online melalui Dunavi",
      "Bayar",
    ],
    reads: "Pembayaran zakat berhasil.",
  },
  "a gift of slots": {
    path: "/donation/payment",
    steps: ["ZISWAF", "Santunan Anak Yatim", "Donasi Sekarang", "Tambah", "Bayar"],
    pinField: "PIN",
    reads: "Pembayaran donasi berhasil!",
  },
  "a gift of any amount": {
    path: "/donation/payment",
    steps: ["ZISWAF", "Sumur untuk Desa Lembahjati", "Donasi Sekarang", "250.000", "Bayar"],
    reads: "Pembayaran donasi senilai 250000 berhasil!",
  },
  "a deposit into a pocket of the cooperative": {
    path: "/saving/deposit",
    arrange: memberWithPocket,
    steps: ["Kopontren", "Umroh", ["Nominal Penambahan", "50000"], "Tambah"],
    pinField: "PIN",
    reads: "Umroh",
  },
  "a withdrawal from a pocket of the cooperative": {
    path: "/saving/withdrawal",
    arrange: memberWithPocket,
    steps: ["Kopontren", "Umroh", "Tarik", ["Nominal Penarikan", "10000"], "Tarik"],
    pinField: "PIN",
    reads: "Umroh",
  },
} satisfies Record<string, Way>;

/** How somebody gets to pay, from the home screen to the question for the PIN. */
export interface Way {
  /** The end of the address that the payment goes to. */
  path: string;
  /** What is tapped, and what is typed where. */
  steps: (string | [field: string, text: string])[];
  /** What stands on the screen after a success. */
  reads: string;
  /** The PIN is typed into a field of the page's own. */
  pinField?: boolean;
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

/** One for each request that moves money. */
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
    pinField: true,
    reads: "Pembayaran tagihan pendidikan berhasil.",
  },
  "a top-up of an e-wallet": {
    path: "/e-wallet/purchase",
    steps: ["Loket", "E-Wallet", "OVO", "50.000", "Ya"],
    pinField: true,
    reads: "Transaksi Berhasil!",
  },
  "a payment of a water bill": {
    path: "/pdam/payment",
    steps: ["Loket", "PDAM", ["ID Pelanggan", "110022"], "PDAM Kota Semarang", "Ya"],
    pinField: true,
    reads: "Transaksi Berhasil!",
  },
} satisfies Record<string, Way>;

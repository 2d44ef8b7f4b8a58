/** The ways to pay a deposit outside the application. */
export const ways = [
  { id: 1, name: "ATM" },
  { id: 2, name: "Mobile Banking" },
  { id: 3, name: "Internet Banking" },
  { id: 4, name: "Setor Tunai" },
  { id: 5, name: "QR Scan" },
];
export type Way = (typeof ways)[number];

/** Where to pay, and how. In the steps, "{app}" stands for the application's name, "{name}" for the institution's. */
export interface Place {
  title: string;
  /** The bank's short name; an office has none. */
  bank?: string;
  steps: string[];
  /** How to pay a bill there, if that takes other steps than a deposit. */
  billSteps?: string[];
}

export const number = "Masukkan Nomor Virtual Account yang ditampilkan pada Aplikasi {app}";
export const shortNumber = `${number} tanpa kode institusi (kode 9347)`;
export const amount = "Masukkan Nominal yang sama dengan nominal pada Aplikasi {app}";
export const finish = (channel: string) => `Lanjutkan langkah berikutnya sesuai yang tertera di ${channel}`;

/** The last steps of a deposit through the channels of the bank BJB. */
export const confirmed = ["Periksa rincian, lalu konfirmasi transaksi Anda", "Transaksi Anda selesai"];

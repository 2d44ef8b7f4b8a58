/** The ways to pay a deposit outside the application. */
export const ways = [
  { id: 1, name: "ATM" },
  { id: 2, name: "Mobile Banking" },
  { id: 3, name: "Internet Banking" },
  { id: 4, name: "Setor Tunai" },
  { id: 5, name: "QR Scan" },
];
export type Way = (typeof ways)[number];

/** Somewhere to pay, with what to do there. In the steps, "{app}" and "{name}" stand for the institution's. */
export interface Place {
  title: string;
  /** The bank's short name; an office has none. */
  bank?: string;
  steps: string[];
  /** Of a bank that takes bills in another way than deposits. */
  billSteps?: string[];
}

export const number = "Masukkan Nomor Virtual Account yang ditampilkan pada Aplikasi {app}";
export const shortNumber = `${number} tanpa kode institusi (kode 9347)`;
export const amount = "Masukkan Nominal yang sama dengan nominal pada Aplikasi {app}";
export const finish = (channel: string) => `Lanjutkan langkah berikutnya sesuai yang tertera di ${channel}`;

/** How BJB's own channels end a deposit. */
export const confirmed = ["Periksa rincian, lalu konfirmasi transaksi Anda", "Transaksi Anda selesai"];

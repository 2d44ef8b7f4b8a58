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
}

export const number = "Masukkan nomor Virtual Account yang tampil di aplikasi {app}.";
export const shortNumber =
  "Masukkan nomor Virtual Account yang tampil di aplikasi {app} tanpa kode institusi di depannya.";
export const amount = "Masukkan nominal yang sama dengan yang tampil di aplikasi {app}.";

interface Option {
  key: string;
  label: string;
}

const options = (rows: [key: string | number, label: string][]): Option[] =>
  rows.map(([key, label]) => ({ key: String(key), label }));

export const jobs = options([
  ["A", "Pelajar/Mahasiswa"],
  ["B", "Ibu Rumah Tangga"],
  ["C", "Karyawan Swasta"],
  ["D", "Pegawai Negeri"],
  ["E", "TNI/Polri"],
  ["F", "Penjabat Negara/Daerah"],
  ["G", "Pensiunan"],
  ["H", "Pengusaha Pabrikan"],
  ["I", "Pedagang"],
  ["J", "Pengusaha Jasa"],
  ["K", "Dokter"],
  ["L", "Pengacara"],
  ["M", "Akuntan"],
  ["N", "Wartawan"],
  ["O", "Seniman"],
  ["P", "Notaris/PPAT"],
  ["Q", "Profesional Lainnya"],
  ["R", "Lainnya"],
  ["S", "Guru"],
]);

export const marital_status = options([
  [1, "Lajang"],
  [2, "Menikah"],
  [3, "Janda/Duda"],
]);

export const religions = options([
  [1, "Islam"],
  [2, "Protestan"],
  [3, "Katolik"],
  [4, "Budha"],
  [5, "Hindu"],
  [6, "Lainnya"],
]);

/** An option's text, as the screen shows and sends it. */
export const keyed = ({ key, label }: Option): string => `${key}:${label}`;

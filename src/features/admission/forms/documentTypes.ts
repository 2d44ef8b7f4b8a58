/** The documents that a school may ask for. */
export const documentTypes = [
  { value: "photo", label: "Pas Foto" },
  { value: "birthcert", label: "Akte Lahir" },
  { value: "familycard", label: "Kartu Keluarga" },
  { value: "ktp_father", label: "KTP Ayah" },
  { value: "ktp_mother", label: "KTP Ibu" },
  { value: "nisncert", label: "Sertifikat NISN" },
  { value: "gradcert", label: "Ijazah/SKL" },
  { value: "povertycert", label: "SKTM" },
  { value: "kip", label: "KIP" },
  { value: "kis", label: "KIS" },
  { value: "healthcard", label: "BPJS Kes" },
  { value: "edurapport", label: "Rapor, bagi Pindahan/Tidak Berijazah" },
] as const;
export type DocumentType = (typeof documentTypes)[number];

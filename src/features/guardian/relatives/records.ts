/** A mahram of the pupil: a close relative or foster guardian, who may accompany the pupil. */
export interface StudentMahram {
  id: number;
  student_id: number;
  relationship: string;
  name: string;
  user_identity_no: string;
  /** The address of the identity card's photo. */
  user_identity_image: string;
}

const labels: Record<string, string> = {
  saudara_kandung: "Saudara Kandung",
  saudara_ayah_ibu: "Saudara dari Ayah / Ibu",
  kakek_nenek: "Kakek / Nenek",
  wali_asuh: "Wali Asuh",
};

export const relationships = Object.keys(labels);

/** Any relationship that isn't in the table counts as a foster guardian. */
export const labelOf = (relationship: string): string => labels[relationship] ?? "Wali Asuh";

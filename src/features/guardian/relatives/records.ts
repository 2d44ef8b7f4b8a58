import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";

/** A close relative, who may accompany the student. */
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

/** Whoever is no blood relation is a foster guardian. */
export const labelOf = (relationship: string): string => labels[relationship] ?? "Wali Asuh";

const mahram = { name: "student_mahram", endpoint: "endpointAcademics", url: "academic/student/mahram" } as const;

export const mahramList = (student: number): Call<PageData<StudentMahram>> => ({
  ...mahram,
  url: path`academic/student/mahram?student_id=${student}&page=0&size=10`,
});

export const addMahram = (): Call<StudentMahram> => ({ ...mahram, method: "post" });
export const changeMahram = (): Call<StudentMahram> => ({ ...mahram, method: "patch" });
/** Takes the record's id at its end. */
export const removeMahram = (): Call => ({ ...mahram, method: "delete", url: "academic/student/mahram?id=" });

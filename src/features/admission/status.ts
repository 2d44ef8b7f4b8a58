import type { Color } from "../../core/theme";
import type { Registrant } from "./records";

const statuses: [remark: string, color: Color][] = [
  ["Data Belum Lengkap", "warning"],
  ["Data Sudah Lengkap", "success"],
  ["Pendaftaran Diterima", "success"],
  ["Pendaftaran Ditolak", "danger"],
];

export function getRegistrationStatus(status = 0): { remark: string; color: Color } {
  const [remark, color] = statuses[status] ?? ["Pendaftaran Selesai", "info"];
  return { remark, color };
}

export const statusOf = ({ status }: Registrant): number => Number(status ?? 0);

/** The status to show. Until the school has decided, it depends on whether the family has filled in everything. */
export const shownStatus = (status = 0, finished = false): number => (status > 1 ? status : finished ? 1 : 0);

export const nameOf = ({ name, student_name }: Registrant): string => name || student_name || "";

export const forms = ["forms_student", "forms_parent", "forms_school", "forms_document", "forms_special"] as const;
export type FormRoute = (typeof forms)[number];

interface Progress {
  registrant: Registrant;
  /** How many previous schools and documents are stored. */
  schools: number;
  documents: number;
  feeSettled: boolean;
}

/** Whether a section is locked: each one opens when the family has paid the fee or filled in the section before. */
export function getFormLockedStatus(
  form: FormRoute,
  { registrant, schools, documents, feeSettled }: Progress,
): boolean {
  const { geolocation, school_id, father_name, mother_name } = registrant;
  const open = {
    forms_student: feeSettled,
    forms_parent: !!nameOf(registrant) && !!geolocation && !!school_id,
    forms_school: !!father_name && !!mother_name,
    forms_document: schools > 0,
    forms_special: documents > 4,
  };
  return !open[form];
}

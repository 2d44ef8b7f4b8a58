import { BRANCH_STUDENT_TYPE } from "../../settings/app";

/** By which card somebody borrows, in the order in which they are offered. */
export const LIBRARY_CARD_TYPES = [
  { value: "studentcard", name: `Kartu ${BRANCH_STUDENT_TYPE}` },
  { value: "membercard", name: "Kartu Anggota" },
  { value: "employeecard", name: "Kartu Karyawan" },
  { value: "ektp", name: "KTP" },
];

export const BORROWER_KINDS = [
  { value: "student", name: BRANCH_STUDENT_TYPE },
  { value: "employee", name: "Karyawan" },
  { value: "public", name: "Publik" },
];

/** Pupils are looked up; everybody else is written down by hand. */
export const isStudentCard = (card?: string) => card === "studentcard";

/** Which kind of borrower has a card. */
export function kindOf(card?: string): string {
  if (isStudentCard(card)) return "student";
  return card === "employeecard" ? "employee" : "public";
}

export const nameOf = (table: { value: string; name: string }[], value?: string) =>
  table.find((row) => row.value === value)?.name ?? "-";

import { BRANCH_STUDENT_TYPE } from "../../settings/app";

/** The cards with which somebody can borrow a book, in the order in which the form offers them. */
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

/** With a pupil's card the borrower is looked up. For all other cards the librarian types the name. */
export const isStudentCard = (card?: string) => card === "studentcard";

/** The kind of borrower who has such a card, as `BORROWER_KINDS` names them. */
export function kindOf(card?: string): string {
  if (isStudentCard(card)) return "student";
  return card === "employeecard" ? "employee" : "public";
}

export const nameOf = (table: { value: string; name: string }[], value?: string) =>
  table.find((row) => row.value === value)?.name ?? "-";

import type { Color } from "./theme";

type Look = [word: string, color: Color, choice?: string];

/** Whether somebody was there, and beside it whether they took part. Some have another word where they are chosen. */
const statuses = {
  present: ["Hadir", "success"],
  late: ["Telat", "warning"],
  excused: ["Izin", "warning", "Ijin"],
  sick: ["Sakit", "info"],
  absent: ["Absen", "danger", "Bolos"],
  not_presence: ["Tidak Hadir", "danger"],
  haid: ["Haid", "warning"],
  active: ["Aktif", "success"],
  passive: ["Pasif", "danger"],
} satisfies Record<string, Look>;

export type AttendanceStatus = keyof typeof statuses;

/** Nothing noted means present; a word that this version doesn't know says nothing about anybody. */
const find = (status?: string | null): Look =>
  (statuses as Record<string, Look>)[status || "present"] ?? ["-", "greyDark"];

export const getAttendanceRemark = (status?: string | null): string => find(status)[0];
export const getAttendanceColor = (status?: string | null): Color => find(status)[1];

/** The status as it is called where it is chosen. */
export function getAttendanceChoice(status?: string | null): string {
  const [word, , choice = word] = find(status);
  return choice;
}

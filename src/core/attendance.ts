import type { Color } from "./theme";

type Look = [word: string, color: Color, choice?: string];

/**
 * The names and colours of what is noted about somebody's attendance. "active" and "passive" tell how well they took
 * part, the others whether they were there. A third text is the name in menus, where it differs.
 */
const statuses = {
  present: ["Hadir", "success"],
  late: ["Telat", "warning"],
  excused: ["Izin", "warning", "Ijin"],
  sick: ["Sakit", "info"],
  absent: ["Absen", "danger", "Bolos"],
  not_presence: ["Tidak Hadir", "danger"],
  // Girls and women don't pray or fast during their period.
  haid: ["Haid", "warning"],
  active: ["Aktif", "success"],
  passive: ["Pasif", "danger"],
} satisfies Record<string, Look>;

export type AttendanceStatus = keyof typeof statuses;

/** If nothing is noted, the person was present. A status that this version doesn't know shows as "-". */
const find = (status?: string | null): Look =>
  (statuses as Record<string, Look>)[status || "present"] ?? ["-", "greyDark"];

export const getAttendanceRemark = (status?: string | null): string => find(status)[0];
export const getAttendanceColor = (status?: string | null): Color => find(status)[1];

/** The status's name in a menu that offers it. */
export function getAttendanceChoice(status?: string | null): string {
  const [word, , choice = word] = find(status);
  return choice;
}

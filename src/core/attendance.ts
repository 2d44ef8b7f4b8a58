import type { Color } from "./theme";

/** Whether somebody was there, and beside it whether they took part. */
const statuses = {
  present: ["Hadir", "success"],
  late: ["Telat", "warning"],
  excused: ["Izin", "warning"],
  sick: ["Sakit", "info"],
  absent: ["Absen", "danger"],
  not_presence: ["Tidak Hadir", "danger"],
  haid: ["Haid", "warning"],
  active: ["Aktif", "success"],
  passive: ["Pasif", "danger"],
} satisfies Record<string, [string, Color]>;

export type AttendanceStatus = keyof typeof statuses;

/** Nothing noted means present; a word that this version doesn't know says nothing about anybody. */
const find = (status?: string | null): [string, Color] =>
  (statuses as Record<string, [string, Color]>)[status || "present"] ?? ["-", "greyDark"];

export const getAttendanceRemark = (status?: string | null): string => find(status)[0];
export const getAttendanceColor = (status?: string | null): Color => find(status)[1];

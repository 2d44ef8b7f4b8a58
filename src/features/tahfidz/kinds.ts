import type { GuardianStudent } from "../students";
import type { Digits } from "./records";
import type { Pupil } from "./requests";

export type Kind = "quran" | "kitab" | "ubudiyah";

/** Every topic but two is treated as ubudiyah. */
export const kindOf = (topic?: string): Kind =>
  topic === "Qur'an" ? "quran" : topic === "Kitab" ? "kitab" : "ubudiyah";

export const pupilOf = ({ id, nis }: GuardianStudent): Pupil => ({ student_id: id, student_nis: nis ?? "" });

/** Nothing where no number was typed. */
export function numberOf(value?: Digits | null): number | undefined {
  const text = String(value ?? "").trim();
  return text && !Number.isNaN(Number(text)) ? Number(text) : undefined;
}

/** Nothing where anything but one whole number was typed. */
export function wholeOf(value?: Digits | null): number | undefined {
  const number = numberOf(value);
  return Number.isInteger(number) ? number : undefined;
}

/** Pages of the Qur'an in one juz. */
export const TOTAL_JUZ_PAGE = 20;

/** The ending that the form itself adds to a theme; a theme may have brackets of its own. */
const endings = { quran: undefined, kitab: " (Kitab: ", ubudiyah: " (Ubudiyah: " };

export function themeOf(kind: Kind, title?: string | null): string {
  const ending = endings[kind];
  const all = title ?? "";
  const at = ending ? all.lastIndexOf(ending) : -1;
  return at < 0 ? all : all.slice(0, at);
}

export const titleOf = (kind: Kind, theme: string, source?: string): string =>
  endings[kind] && source ? `${theme}${endings[kind]}${source})` : theme;

/** Messages by the names of the fields that they stand under. */
export type Problems = Record<string, string | undefined>;

/** The first rule that a value breaks. */
export const firstOf = (...rules: [broken: boolean, message: string][]): string | undefined =>
  rules.find(([broken]) => broken)?.[1];

/** A stored record without the fields that its service has left empty. */
export const filled = <Record extends object>(record: Record): Partial<Record> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => (value ?? null) !== null)) as Partial<Record>;

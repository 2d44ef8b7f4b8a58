import { formatDate, formatDateTime, readDateTime } from "../../../helpers/dates";
import { toSentenceCase } from "../../../helpers/text";
import type { AcademicPeriod } from "./records";

/** Every calendar month that a period touches, as "YYYY-MM". */
export function getMonthsBeetwenDate(start = "", end = ""): string[] {
  const [first, last] = [readDateTime(start), readDateTime(end)];
  if (!first || !last) return [];
  const months: string[] = [];
  for (
    const month = new Date(first.getFullYear(), first.getMonth());
    month <= last;
    month.setMonth(month.getMonth() + 1)
  )
    months.push(formatDateTime(month, "YYYY-MM"));
  return months;
}

export const nameOfMonth = (month: string) => formatDateTime(`${month}-01`, "MMMM YYYY");

export const nameOfPeriod = ({ semester, date_start, date_end }: AcademicPeriod) =>
  `${toSentenceCase(semester)}, ${formatDate(date_start)} - ${formatDate(date_end)}`;

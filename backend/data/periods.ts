import { formatDateTime } from "../../src/helpers/dates";

const day = (year: number, month: number, date: number) => formatDateTime(new Date(year, month, date), "YYYY-MM-DD");

/** The semester in which a day lies. All schools have the same semesters. */
function periodAt(date: Date) {
  const odd = date.getMonth() >= 6;
  const year = date.getFullYear();
  const year_start = odd ? year : year - 1;
  return {
    id: year_start * 10 + (odd ? 1 : 2),
    year_start,
    year_end: year_start + 1,
    semester: odd ? "ganjil" : "genap",
    date_start: day(year, odd ? 6 : 0, 1),
    date_end: day(year, odd ? 11 : 5, odd ? 31 : 30),
  };
}

/** This semester and the one before it. */
export function periods() {
  const now = new Date();
  return [periodAt(now), periodAt(new Date(now.getFullYear(), now.getMonth() - 6, 1))];
}

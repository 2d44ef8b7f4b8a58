import { formatDateTime } from "../../../helpers/dates";
import type { Days } from "../requests";

/** How many days ago each range begins and ends. */
const presets = {
  "Hari Ini": [0, 0],
  Kemarin: [1, 1],
  "Satu Minggu": [7, 0],
  "Satu Bulan": [30, 0],
} as const;

export type RangeName = keyof typeof presets;
export const rangeNames = Object.keys(presets) as RangeName[];

export function rangeOf(name: RangeName, today: Date): Days {
  const [start, end] = presets[name].map((days) => {
    const day = new Date(today);
    day.setDate(day.getDate() - days);
    return formatDateTime(day, "YYYY-MM-DD");
  });
  return { start: start ?? "", end: end ?? "" };
}

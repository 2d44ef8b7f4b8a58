import { wib } from "../../helpers/wib";

/** Providers close their books around midnight, Western Indonesian time. */
export function isNight(now = new Date()): boolean {
  const { hours, minutes } = wib(now);
  return (hours === 23 && minutes > 30) || (hours === 0 && minutes < 30);
}

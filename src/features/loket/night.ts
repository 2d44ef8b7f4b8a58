import { wib } from "../../helpers/wib";

/** Whether it is the hour around midnight, in western Indonesian time, in which a notice says that payments are off. */
export function isNight(now = new Date()): boolean {
  const { hours, minutes } = wib(now);
  return (hours === 23 && minutes > 30) || (hours === 0 && minutes < 30);
}

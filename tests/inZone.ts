import { runInThisContext } from "node:vm";
import { formatDateTime } from "../src/helpers/dates";

/** Jest gives tests a copy of the process, which moves no clock. */
const { env } = runInThisContext("process") as NodeJS.Process;

/** Takes the phone to another time zone until the test is over. */
export function travel(zone: string): void {
  env.TZ = zone;
}

/** Takes the phone to Jayapura; gives a moment that many hours from now, as services in Jakarta write it. */
export function soonInJakarta(hours = 0.5): string {
  const moment = formatDateTime(new Date(Date.now() + hours * 3_600_000), "YYYY-MM-DD HH:mm:ss");
  travel("Asia/Jayapura");
  return moment;
}

afterEach(() => travel("Asia/Jakarta"));

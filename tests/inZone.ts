import { runInThisContext } from "node:vm";
import { formatDateTime } from "../src/helpers/dates";

/** The real process's environment. Jest gives tests a copy of `process`, in which a new time zone has no effect. */
const { env } = runInThisContext("process") as NodeJS.Process;

/** Takes the phone to another time zone until the test is over. */
export function travel(zone: string): void {
  env.TZ = zone;
}

/**
 * Takes the phone to Jayapura, and gives the time that it is in Jakarta so many hours from now, as services write it.
 */
export function soonInJakarta(hours = 0.5): string {
  const moment = formatDateTime(new Date(Date.now() + hours * 3_600_000), "YYYY-MM-DD HH:mm:ss");
  travel("Asia/Jayapura");
  return moment;
}

afterEach(() => travel("Asia/Jakarta"));

import { runInThisContext } from "node:vm";

/** Jest gives tests a copy of the process, which moves no clock. */
const { env } = runInThisContext("process") as NodeJS.Process;

/** Takes the phone to another time zone until the test is over. */
export function travel(zone: string): void {
  env.TZ = zone;
}

afterEach(() => travel("Asia/Jakarta"));

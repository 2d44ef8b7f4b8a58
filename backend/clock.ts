import { formatDateTime } from "../src/helpers/dates";

export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;

/** This moment, or one so many milliseconds later, as services write it: "2023-05-10 07:08:09" in local time. */
export const now = (after = 0) => formatDateTime(new Date(Date.now() + after), "YYYY-MM-DD HH:mm:ss");

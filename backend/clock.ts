import { formatDateTime } from "../src/helpers/dates";

export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;

/** The time `after` milliseconds from now, as the services write times: "2023-05-10 07:08:09", local time. */
export const now = (after = 0) => formatDateTime(new Date(Date.now() + after), "YYYY-MM-DD HH:mm:ss");

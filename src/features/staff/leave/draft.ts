import { formatDateTime, readDateTime } from "../../../helpers/dates";
import type { Excuse, StaffLeave } from "./records";

/** A leave as it stands in the form. */
export interface Draft {
  start: Date;
  /** How many, as typed. */
  days: string;
  excuse?: Excuse;
  remarks: string;
  evidence: string;
}

const dayOf = (text: string) => readDateTime(text.slice(0, 10)) ?? new Date();
const written = (date: Date) => formatDateTime(date, "YYYY-MM-DD");

export function draftOf(leave?: StaffLeave): Draft {
  if (!leave) return { start: new Date(), days: "1", remarks: "", evidence: "" };
  const { excuse, remarks, evidence } = leave;
  const [start, end] = [dayOf(leave.from), dayOf(leave.to ?? leave.from)];
  // A day on which the clocks are changed has 23 or 25 hours.
  const days = Math.round((Number(end) - Number(start)) / 86_400_000) + 1;
  return { start, days: String(days), excuse, remarks, evidence };
}

export const isComplete = ({ days, excuse, remarks, evidence }: Draft): boolean =>
  !!(days && excuse && remarks.trim() && evidence);

/** What is sent of it. */
export function bodyOf({ start, days, ...draft }: Draft) {
  const end = new Date(start.getFullYear(), start.getMonth(), start.getDate() + Math.max(Number(days), 1) - 1);
  return { date: written(new Date()), from: written(start), to: written(end), ...draft };
}

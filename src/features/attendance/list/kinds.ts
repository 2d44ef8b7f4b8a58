/** The kinds of attendance lists: how each is loaded, which statuses can be chosen in it, and how they are saved. */
import type { AttendanceStatus } from "../../../core/attendance";
import type { Reply } from "../../../core/reads";
import type { Call } from "../../../core/request";
import type { AttendanceRow, StatusSave } from "../../evaluation";
import type { Entry, Gate } from "../records";
import {
  activityPupils,
  activityStatus,
  gateEventPupils,
  gateEventStatus,
  gatePupils,
  gateStatus,
  lessonPupils,
  type PupilQuery,
  programPupils,
} from "../requests";
import { rowsAt } from "../rowsAt";

export interface AttendanceKind {
  list: (query: PupilQuery) => Call;
  /** Finds the rows in the list's reply. */
  rows: (reply: Reply<unknown>) => Reply<AttendanceRow[]>;
  statuses: readonly AttendanceStatus[];
  /** The request by which each row saves its own status. Without it the screen saves the rows. */
  save?: StatusSave;
}

export const basicStatuses: AttendanceStatus[] = ["present", "late", "excused", "sick", "absent"];
const lessonStatuses: AttendanceStatus[] = [...basicStatuses, "not_presence"];
const pupils = rowsAt<AttendanceRow>("attendance_students");
const items = rowsAt<AttendanceRow>("items");

const kinds = {
  lesson: { list: lessonPupils, rows: pupils, statuses: lessonStatuses },
  program: { list: programPupils, rows: pupils, statuses: lessonStatuses },
  activity: { list: activityPupils, rows: items, statuses: basicStatuses, save: activityStatus },
  gateEvent: { list: gateEventPupils, rows: items, statuses: basicStatuses, save: gateEventStatus },
  gate: { list: gatePupils, rows: items, statuses: basicStatuses, save: gateStatus },
} satisfies Record<string, AttendanceKind>;

export type KindName = keyof typeof kinds;
export const attendanceKinds: Record<KindName, AttendanceKind> = kinds;

export function kindOf(item?: Entry, gate?: Gate): KindName {
  if (item?.course) return "lesson";
  if (item?.program) return "program";
  if (gate) return gate === "event" ? "gateEvent" : "gate";
  return "activity";
}

/** All kinds of attendance lists: what they ask for, what may be chosen, and who saves it. */
import type { AttendanceStatus } from "../../../core/attendance";
import type { Reply } from "../../../core/reads";
import type { Call } from "../../../core/request";
import type { AttendanceRow, StatusSave } from "../../evaluation";
import type { Entry, Gate } from "../records";
import {
  type Asked,
  activityPupils,
  activityStatus,
  gateEventPupils,
  gateEventStatus,
  gatePupils,
  gateStatus,
  lessonPupils,
  programPupils,
} from "../requests";
import { rowsAt } from "../rowsAt";

export interface AttendanceKind {
  list: (asked: Asked) => Call;
  /** Finds the rows in the list's reply. */
  rows: (reply: Reply<unknown>) => Reply<AttendanceRow[]>;
  statuses: readonly AttendanceStatus[];
  /** How a row saves its status by itself. Without it the screen saves: a whole class, or one pupil after another. */
  own?: StatusSave;
}

const everyday: AttendanceStatus[] = ["present", "late", "excused", "sick", "absent"];
const taught: AttendanceStatus[] = [...everyday, "not_presence"];
const pupils = rowsAt<AttendanceRow>("attendance_students");
const items = rowsAt<AttendanceRow>("items");

const kinds = {
  lesson: { list: lessonPupils, rows: pupils, statuses: taught },
  program: { list: programPupils, rows: pupils, statuses: taught },
  activity: { list: activityPupils, rows: items, statuses: everyday, own: activityStatus },
  gateEvent: { list: gateEventPupils, rows: items, statuses: everyday, own: gateEventStatus },
  gate: { list: gatePupils, rows: items, statuses: everyday, own: gateStatus },
} satisfies Record<string, AttendanceKind>;

export type KindName = keyof typeof kinds;
export const attendanceKinds: Record<KindName, AttendanceKind> = kinds;

export function kindOf(item?: Entry, gate?: Gate): KindName {
  if (item?.course) return "lesson";
  if (item?.program) return "program";
  if (gate) return gate === "event" ? "gateEvent" : "gate";
  return "activity";
}

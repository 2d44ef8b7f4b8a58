import type { DateRange } from "../../components/form/SearchDate";
import type { Variables } from "../../core/mutations";
import type { PageData } from "../../core/records";
import { type Call, path } from "../../core/request";
import { formatDateTime } from "../../helpers/dates";
import { type KindName, type RecordKind, recordKinds } from "./kinds";
import type { StudentRecord } from "./records";
import { type ReportKindName, type WrittenKindName, writtenKinds } from "./staffRecords";

const academics = { endpoint: "endpointAcademics" } as const;

export function studentRecords(kind: KindName, student_id: number | string): Call<PageData<StudentRecord>> {
  const { url, params }: RecordKind = recordKinds[kind];
  // This list comes in parts without being asked to.
  return { ...academics, name: `records_${kind}`, url, params: { pagination: undefined, student_id, ...params } };
}

export const sendReply = (): Call => ({
  ...academics,
  name: "guardian_reply",
  method: "post",
  url: "academic/guardian/student/reply",
});

/** The first and the last day, "YYYY-MM-DD". */
export interface Days {
  start: string;
  end: string;
}

/** What staff have written about a student in these days. */
export const recordsBetween = (
  kind: WrittenKindName,
  student_id: number,
  { start, end }: Days,
): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: writtenKinds[kind].reads[0],
  url: recordKinds[kind].url,
  params: { student_id, pagination: false, date_start: start, date_end: end },
});

/** A new record, or with "patch" the whole of one that is there already, whose id the body holds. */
export const writeRecord = (kind: WrittenKindName, method: "post" | "patch" = "post"): Call<StudentRecord> => ({
  ...academics,
  name: "record",
  url: recordKinds[kind].url,
  method,
});

/** What removes one record, sent after `writeRecord`'s address. */
export const removal = (kind: WrittenKindName, id: number): Variables =>
  kind === "offense"
    ? { method: "post", addOnUrl: "/delete", body: { id: [id] } }
    : { method: "delete", addOnUrl: path`?id=${id}` };

/** A counsellor's or a paramedic's reports about all their students; a name or a number narrows them down. */
export const reportList = (kind: ReportKindName, search: string): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: writtenKinds[kind].reads[2],
  url: recordKinds[kind].url,
  params: { search },
});

export const latestReports = (kind: ReportKindName): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: writtenKinds[kind].reads[3],
  url: recordKinds[kind].url,
  params: { size: 3, pagination: true },
});

export const pendingPermits = (): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: "permits_pending",
  url: "permit",
  params: { pagination: false, approval: "pending" },
});

const day = (date?: Date) => formatDateTime(date, "YYYY-MM-DD");

/** The permits that were written from one day to another. */
export const permitsWritten = ({ start, end }: DateRange): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: "permits",
  url: "permit",
  // Without being told so, the list comes in parts.
  params: { pagination: false, created_start: day(start), created_end: day(end) },
});

/** A security officer's word on a permit. */
export const decidePermit = (): Call => ({
  ...academics,
  name: "decide_permit",
  url: "permit/security/approve",
  method: "patch",
});

/** Who may fetch a student. */
export const mahrams = (student_id = 0): Call<PageData<{ id: number; name: string }>> => ({
  ...academics,
  name: "mahromlist",
  url: "academic/student/mahram",
  params: { student_id, pagination: false, size: 10 },
});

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
  // The service sends this list page by page without being asked to, so `pagination` isn't sent.
  return { ...academics, name: `records_${kind}`, url, params: { pagination: undefined, student_id, ...params } };
}

export const sendReply = (): Call => ({
  ...academics,
  name: "guardian_reply",
  method: "post",
  url: "academic/guardian/student/reply",
});

/** The first and the last day of a range, written "YYYY-MM-DD". */
export interface Days {
  start: string;
  end: string;
}

/** What staff have written about a pupil in these days. */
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

/** Sends a new record. With "patch" it replaces a stored record, whose id stands in the body. */
export const writeRecord = (kind: WrittenKindName, method: "post" | "patch" = "post"): Call<StudentRecord> => ({
  ...academics,
  name: "record",
  url: recordKinds[kind].url,
  method,
});

/** Turns the request of `writeRecord` into one that deletes a record. */
export const removal = (kind: WrittenKindName, id: number): Variables =>
  kind === "offense"
    ? { method: "post", addOnUrl: "/delete", body: { id: [id] } }
    : { method: "delete", addOnUrl: path`?id=${id}` };

/** The reports of all counsellors or paramedics, about all pupils. `search` is a pupil's name or number. */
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

/** The permits that were written on these days, whichever pupil they are for. */
export const permitsWritten = ({ start, end }: DateRange): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: "permits",
  url: "permit",
  // Without `pagination: false` the service sends only a part of the list.
  params: { pagination: false, created_start: day(start), created_end: day(end) },
});

/** Sends a security officer's decision on a permit. */
export const decidePermit = (): Call => ({
  ...academics,
  name: "decide_permit",
  url: "permit/security/approve",
  method: "patch",
});

/** The pupil's mahrams: close relatives and foster guardians, who may accompany the pupil. */
export const mahrams = (student_id = 0): Call<PageData<{ id: number; name: string }>> => ({
  ...academics,
  name: "mahromlist",
  url: "academic/student/mahram",
  params: { student_id, pagination: false, size: 10 },
});

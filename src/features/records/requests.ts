import type { Variables } from "../../core/mutations";
import type { PageData } from "../../core/records";
import { type Call, path } from "../../core/request";
import { type KeptKindName, keptKinds } from "./kept";
import { type KindName, type RecordKind, recordKinds } from "./kinds";
import type { StudentRecord } from "./records";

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
  kind: KeptKindName,
  student_id: number,
  { start, end }: Days,
): Call<PageData<StudentRecord>> => ({
  ...academics,
  name: keptKinds[kind].reads[0],
  url: recordKinds[kind].url,
  params: { student_id, pagination: false, date_start: start, date_end: end },
});

/** A new record, or with "patch" the whole of one that is there already, whose id the body holds. */
export const writeRecord = (kind: KeptKindName, method: "post" | "patch" = "post"): Call<StudentRecord> => ({
  ...academics,
  name: "record",
  url: recordKinds[kind].url,
  method,
});

/** What removes one record, sent after `writeRecord`'s address. */
export const removal = (kind: KeptKindName, id: number): Variables =>
  kind === "offense"
    ? { method: "post", addOnUrl: "/delete", body: { id: [id] } }
    : { method: "delete", addOnUrl: path`?id=${id}` };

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

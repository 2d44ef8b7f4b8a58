import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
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

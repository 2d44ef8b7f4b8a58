import { useCreate } from "../../core/useCreate";
import type { StudentRecord } from "./records";
import { writeRecord } from "./requests";
import { type WrittenKindName, writtenKinds } from "./staffRecords";

/** The fields of a record as they are sent. A date that the user has chosen is a `Date`, a stored one is a text. */
export type RecordBody = { [Field in keyof StudentRecord]?: StudentRecord[Field] | Date };

/** Saves what a form holds: a new record, or a change of the stored one. */
export function useRecordWriter(kind: WrittenKindName, stored: StudentRecord | undefined, onSaved: () => void) {
  const [send, { isLoading }] = useCreate<StudentRecord>({
    ...writeRecord(kind),
    refreshes: writtenKinds[kind].reads,
    stored,
    amend: ({ id }, { body }) => ({ ...writeRecord(kind, "patch"), body: { ...body, id } }),
    onSuccess: onSaved,
  });
  return [(body: RecordBody) => send({ body }), isLoading] as const;
}

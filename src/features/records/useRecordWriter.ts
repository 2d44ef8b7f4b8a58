import { useRef } from "react";
import { useMutation } from "../../core/mutations";
import { refresh } from "../../core/queries";
import { useCreate } from "../../core/useCreate";
import { useUser } from "../../core/user";
import { useThere } from "../../core/useThere";
import { formatDateTime } from "../../helpers/dates";
import { isAuthor, type KeptKindName, keptKinds, refreshRecords } from "./kept";
import type { StudentRecord } from "./records";
import { recordsBetween, writeRecord } from "./requests";

/** The fields of a record as they are sent; a date that was chosen here is still one. */
export type RecordBody = { [Field in keyof StudentRecord]?: StudentRecord[Field] | Date };
interface Sent {
  body: RecordBody;
}

interface Writing {
  kind: KeptKindName;
  student: number;
  /** What the form says of when it was. */
  date?: Date | string | null;
  /** Not told once the form has gone: its place may be another record's. */
  onSaved: (deed: "create" | "update") => void;
}

const dayOf = (date: RecordBody[keyof RecordBody]) =>
  typeof date === "string" || date instanceof Date ? formatDateTime(date, "YYYY-MM-DD") : "";

/** Saves what one form holds: `save(body)` writes a new record, `save(body, id)` changes one. */
export function useRecordWriter({ kind, student, date, onSaved }: Writing) {
  const { user } = useUser();
  const there = useThere();
  const { date: dated, texts, reads } = keptKinds[kind];
  const saved = (deed: "create" | "update") => () => there.current && onSaved(deed);

  /** One of these may be there although no answer came. */
  const sent = useRef<RecordBody[]>([]).current;
  const days = [new Date(), date, ...sent.map((body) => body[dated])].map(dayOf).filter(Boolean).sort();
  const [create, creating] = useCreate<StudentRecord, { items: StudentRecord[] }, Sent>({
    ...writeRecord(kind),
    held: recordsBetween(kind, student, { start: days[0] ?? "", end: days.at(-1) ?? "" }),
    find: (records) =>
      records.find(
        (record) =>
          isAuthor(kind, record, user) &&
          sent.some((body) => texts.every((name) => (record[name] ?? "") === (body[name] ?? ""))),
      ),
    amend: ({ id }, { body }) =>
      sent.every((earlier) => JSON.stringify(earlier) === JSON.stringify(body))
        ? undefined
        : { ...writeRecord(kind, "patch"), body: { ...body, id } },
    onSuccess: saved("create"),
    onSettled: () => refresh(...reads.slice(1)),
  });
  const [change, changing] = useMutation<StudentRecord>({
    ...writeRecord(kind, "patch"),
    onSuccess: saved("update"),
    onSettled: () => refreshRecords(kind),
  });

  /** What was typed is given where the body has other names for it. */
  const save = (body: RecordBody, id?: number, typed?: RecordBody) => {
    if (id) return change({ body: { ...body, id } });
    // New offences are numbered 0.
    const fresh = kind === "offense" ? { ...body, id: 0 } : body;
    sent.push(typed ?? fresh);
    return create({ body: fresh });
  };
  return { save, isLoading: creating.isLoading || changing.isLoading };
}

/**
 * What was marked and isn't saved yet. It lies over the loaded rows, by their pupils' ids: a save may give a row another
 * one. The rows stay as they came.
 */
import { type AttendanceRow, idOf, type Mark } from "../../evaluation";

/** In the order in which pupils were last given a status. */
export type Marks = ReadonlyMap<AttendanceRow["id"], Mark>;

export const noMarks: Marks = new Map();

/** A status moves its pupil to the end. Whoever isn't excused has no use for the excuse that was noted before. */
export function withStatus(marks: Marks, id: AttendanceRow["id"], attendance: Mark["attendance"]): Marks {
  const next = new Map(marks);
  next.delete(id);
  return next.set(id, { ...marks.get(id), attendance, ...(attendance !== "excused" && { notes: null }) });
}

export const withMark = (marks: Marks, id: AttendanceRow["id"], part: Mark): Marks =>
  new Map(marks).set(id, { ...marks.get(id), ...part });

/** A note may come after its pupil's next status, since it waits for a pause in the typing: then it came too late. */
export function withNote(marks: Marks, id: AttendanceRow["id"], notes: string): Marks {
  const status = marks.get(id)?.attendance ?? "excused";
  return status === "excused" || status === "late" ? withMark(marks, id, { notes }) : marks;
}

/** Without those that were saved, unless somebody has marked their pupil again since. */
export const without = (marks: Marks, saved: Marks): Marks =>
  new Map([...marks].filter(([id, mark]) => saved.get(id) !== mark));

/** Newer marks over older ones. */
export const laid = (older: Marks, newer: Marks): Marks =>
  [...newer].reduce((marks, [id, mark]) => withMark(marks, id, mark), older);

export const marked = (row: AttendanceRow, marks: Marks): AttendanceRow => ({ ...row, ...marks.get(idOf(row)) });

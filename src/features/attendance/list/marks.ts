/**
 * Marks that the user has made and that the loaded rows don't have yet. They are kept beside the rows, which stay as
 * they came, and by the pupils' ids, since a save may give a row another id.
 */
import { type AttendanceRow, idOf, type Mark } from "../../evaluation";

/** Marks by the pupil's id, in the order in which the pupils were last given a status. */
export type Marks = ReadonlyMap<AttendanceRow["id"], Mark>;

export const noMarks: Marks = new Map();

/**
 * Gives a pupil a status, and moves them to the end of the order. Any status but "excused" empties the note, which held
 * the excuse.
 */
export function withStatus(marks: Marks, id: AttendanceRow["id"], attendance: Mark["attendance"]): Marks {
  const next = new Map(marks);
  next.delete(id);
  return next.set(id, { ...marks.get(id), attendance, ...(attendance !== "excused" && { notes: null }) });
}

export const withMark = (marks: Marks, id: AttendanceRow["id"], part: Mark): Marks =>
  new Map(marks).set(id, { ...marks.get(id), ...part });

/**
 * Adds a note, if the pupil's status takes one. The field hands the note over only when the user pauses typing, so the
 * status may have changed by then.
 */
export function withNote(marks: Marks, id: AttendanceRow["id"], notes: string): Marks {
  const status = marks.get(id)?.attendance ?? "excused";
  return status === "excused" || status === "late" ? withMark(marks, id, { notes }) : marks;
}

/** Leaves out the marks that were saved. If the user has marked a pupil again since, that mark stays. */
export const without = (marks: Marks, saved: Marks): Marks =>
  new Map([...marks].filter(([id, mark]) => saved.get(id) !== mark));

/** Both groups of marks together. Where a pupil is in both, the newer mark counts. */
export const combine = (older: Marks, newer: Marks): Marks =>
  [...newer].reduce((marks, [id, mark]) => withMark(marks, id, mark), older);

export const marked = (row: AttendanceRow, marks: Marks): AttendanceRow => ({ ...row, ...marks.get(idOf(row)) });

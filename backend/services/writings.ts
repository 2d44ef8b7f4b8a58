import { type Context, Hono, type Next } from "hono";
import { ok, page, refuse } from "../answers";
import { recordId } from "../applications";
import type { RecordKind } from "../data/records";
import { signedIn } from "../session";
import { db } from "../state";

/** By path: who writes these records, and under which field they sign. */
const kinds: [path: string, kind: RecordKind, role: string, author: string][] = [
  ["/counseling", "counseling", "counsellor", "counsellor_id"],
  ["/medical", "medical", "paramedic", "doctor_uid"],
];

/** A part of the academic service: what its authors see of their records. A guardian asks for one pupil's. */
export const writings = new Hono();
for (const [path, kind, role, author] of kinds) {
  const authorIn = (c: Context): number => {
    const { id } = signedIn(c);
    return recordId(id, role) ? id : refuse("Anda tidak berhak melihat data ini.", 403);
  };
  writings.get(path, (c, proceed: Next) => {
    if (c.req.query("student_id")) return proceed();
    authorIn(c);
    const all = db.records
      .filter((record) => record.kind === kind)
      .map((record) => {
        const { name, nis, school_name } = db.students.find(({ id }) => id === record.student_id) ?? {};
        return { ...record, student_name: name, student_nis: nis, school_name };
      });
    return ok(c, page(all, c.req.query()));
  });
  writings.delete(path, (c) => {
    const user = authorIn(c);
    const record = db.records.find((one) => one.kind === kind && one.id === Number(c.req.query("id")));
    if (record?.[author] !== user) refuse("Hanya penulis yang dapat menghapus laporan ini.", 403);
    db.records = db.records.filter((one) => one !== record);
    return ok(c);
  });
}

import type { Context } from "hono";
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import type { Account } from "../data/accounts";
import { recordForms } from "../data/recordForms";
import type { RecordKind, StoredRecord } from "../data/records";
import { signedIn } from "../session";
import { db, newId } from "../state";

const JAKARTA = 7 * 60 * 60 * 1000;

/** A time that the application has sent, as local time in Jakarta. Without a time zone it counts as such already. */
function inJakarta(written: unknown): string {
  const text = String(written ?? "");
  if (!text || /^\d{4}-\d\d-\d\d( \d\d:\d\d(:\d\d)?)?$/.test(text)) return text;
  const time = Date.parse(text);
  if (Number.isNaN(time)) refuse("Tanggal tidak valid.");
  return new Date(time + JAKARTA).toISOString().slice(0, 19).replace("T", " ");
}

/** Whether a user's role lets them read and write records of this kind. */
export const writesRecords = (account: Account, kind: RecordKind): boolean =>
  !!recordForms[kind]?.staff.some((flag) => Number(account[flag]) > 0);

/** The names of the pupil whom a record is about, and of the record's author. */
export function namesIn(record: StoredRecord) {
  const { name, nis, school_name } = db.students.find(({ id }) => id === record.student_id) ?? {};
  const [author = "", authorName = ""] = recordForms[record.kind]?.author ?? [];
  const writer = db.accounts.find(({ id }) => id === record[author])?.name;
  return { student_name: name, student_nis: nis, school_name, ...(writer && { [authorName]: writer }) };
}

function keeperOf(c: Context, kind: RecordKind): Account {
  const account = signedIn(c);
  if (!writesRecords(account, kind)) refuse("Anda tidak memiliki akses ke data ini.", 403);
  return account;
}

/** All fields of a kind's form. Optional fields that the request leaves out become empty. */
function fieldsIn(kind: RecordKind, sent: Record<string, unknown>) {
  const { required = [], optional = [], moments = [], days = [], publishes } = recordForms[kind] ?? {};
  const given: Record<string, unknown> = { ...sent, notes: sent.notes ?? sent.note };
  if ([...required, ...moments, ...days].some((name) => !given[name])) refuse("Data belum lengkap.");
  return Object.fromEntries([
    ...[...required, ...optional].map((name) => [name, given[name] ?? ""]),
    ...moments.map((name) => [name, inJakarta(given[name])]),
    ...days.map((name) => [name, inJakarta(given[name]).slice(0, 10)]),
    ["published", publishes ? Number(Number(given.published) === 1) : 1],
  ]);
}

/**
 * The user's own record that a request changes or deletes. Neither is possible for a permit once somebody has decided
 * about it.
 */
function ownRecord(c: Context, kind: RecordKind, id: unknown): StoredRecord {
  const { id: user } = keeperOf(c, kind);
  const record =
    db.records.find((one) => one.kind === kind && one.id === Number(id)) ?? refuse("Data tidak ditemukan.", 404);
  if (record[recordForms[kind]?.author[0] ?? ""] !== user) refuse("Hanya pembuat yang dapat mengubah data ini.", 403);
  if ((record.approval ?? "pending") !== "pending") refuse("Perizinan ini sudah diputuskan.");
  return record;
}

const create = (kind: RecordKind) => async (c: Context) => {
  const { id: user } = keeperOf(c, kind);
  const sent = await body(c);
  const student = db.students.find(({ id }) => id === Number(sent.student_id)) ?? refuse("Santri tidak ditemukan.");
  const record = {
    id: newId(db.records),
    ...{ kind, student_id: student.id, guardian_reply: "", created_on: inJakarta(new Date().toISOString()) },
    ...fieldsIn(kind, sent),
    [recordForms[kind]?.author[0] ?? ""]: user,
    ...(kind === "permit" && { approval: "pending" }),
    ...(kind === "medical" && { hospital_name: "Klinik Baitul Vanora" }),
  } as StoredRecord;
  db.records.unshift(record);
  return ok(c, record);
};

const change = (kind: RecordKind) => async (c: Context) => {
  const sent = await body(c);
  return ok(c, Object.assign(ownRecord(c, kind, sent.id), fieldsIn(kind, sent)));
};

const remove = (c: Context, kind: RecordKind, ids: unknown[]) => {
  const gone = ids.map((id) => ownRecord(c, kind, id));
  db.records = db.records.filter((one) => !gone.includes(one));
  return ok(c);
};

const verdicts = ["approved", "rejected"];

/** A part of the academic service: staff write records about pupils, and security officers decide about permits. */
export const recordKeeping = new Hono()
  .patch("/permit/security/approve", async (c) => {
    const { id, approval, security_remarks, mahram_id } = await body(c);
    if (!Number(signedIn(c).security)) refuse("Hanya petugas keamanan yang dapat memutuskan perizinan.", 403);
    const permit =
      db.records.find((one) => one.kind === "permit" && one.id === Number(id)) ?? refuse("Data tidak ditemukan.", 404);
    if (!verdicts.includes(String(approval))) refuse("Status izin tidak valid.");
    const mahram = db.relatives.find((one) => one.id === mahram_id && one.student_id === permit.student_id);
    const escort = { mahram_id: mahram?.id, mahram_name: mahram?.name };
    return ok(c, Object.assign(permit, { approval, security_remarks: String(security_remarks ?? ""), ...escort }));
  })
  .post("/security/offense/delete", async (c) => remove(c, "security", [(await body(c)).id].flat()));

const addresses: [path: string, kind: RecordKind][] = [
  ["/permit", "permit"],
  ["/counseling", "counseling"],
  ["/security/offense", "security"],
  ["/medical", "medical"],
  ["/academic/student/achievement", "achievement"],
];
for (const [path, kind] of addresses) {
  recordKeeping.post(path, create(kind)).patch(path, change(kind));
  recordKeeping.delete(path, (c) => remove(c, kind, [c.req.query("id")]));
}

import { type Context, Hono } from "hono";
import type { RecitationProgress, RecitationTarget } from "../../src/features/tahfidz/records";
import { body, matches, ok, page, refuse } from "../answers";
import { now } from "../clock";
import { kitabs, methods, practices, stages, topics } from "../data/recitation";
import { isGuardian } from "../rights";
import { signedIn } from "../session";
import { db } from "../state";

const state = () => db.recitations;
const nextId = () => ++state().number;

/** Only for those who listen to recitations: teachers, and ustadz, the teachers of religion. */
function staff(c: Context) {
  const account = signedIn(c);
  if (!Number(account.ustadz) && !Number(account.teacher)) refuse("Anda tidak terdaftar sebagai ustadz.", 403);
  return account;
}

const isLeaderOf = (user: number, student: number) =>
  state().members.some(
    (member) =>
      member.student === student && state().majelis.some(({ id, user: by }) => id === member.majlis && by === user),
  );

/** Only for the leader of a study group that the pupil belongs to. */
function leaderOf(c: Context, student: unknown) {
  const account = staff(c);
  if (!isLeaderOf(account.id, Number(student))) refuse("Santri ini bukan anggota majelis Anda.", 403);
  return account;
}

function readerOf(c: Context, student: unknown, parent: boolean) {
  const account = parent ? signedIn(c) : staff(c);
  if (parent && !isGuardian(account.id, Number(student))) refuse("Anda tidak terdaftar sebagai wali santri ini.", 403);
  return account;
}

const ownMajelis = (c: Context, id: unknown) => {
  const { id: user } = staff(c);
  return (
    state().majelis.find((one) => one.id === Number(id) && one.user === user) ?? refuse("Majelis tidak ditemukan.")
  );
};

const targetOf = (id: unknown) =>
  state().targets.find((one) => one.id === Number(id)) ?? refuse("Target tidak ditemukan.");

const topicsOf = (ids: unknown) =>
  topics
    .filter(({ id }) => Array.isArray(ids) && ids.includes(id))
    .map(({ id, name }) => ({ topic_id: id, topic_name: name }));

const listTargets = (parent: boolean) => async (c: Context) => {
  const { student_id } = await body(c);
  readerOf(c, student_id, parent);
  const topic = Number(c.req.query("topic_id"));
  return ok(c, { items: state().targets.filter((one) => one.student === Number(student_id) && one.topic === topic) });
};

const listProgress = (parent: boolean) => async (c: Context) => {
  const { recitation_id, student_id } = await body(c);
  readerOf(c, student_id, parent);
  const target = targetOf(recitation_id);
  if (target.student !== Number(student_id)) refuse("Target tidak ditemukan.");
  return ok(
    c,
    state().progress.filter((one) => one.target === target.id),
  );
};

/** The names that belong to the ids in a request: the application shows a target by its names. */
function named(sent: Record<string, unknown>) {
  const topic = topics.find(({ id }) => id === Number(sent.topic_id)) ?? refuse("Topik tidak ditemukan.");
  const kitab = kitabs.find(({ id }) => id === sent.kitab_id)?.title;
  const practice = practices.find(({ id }) => id === sent.ubudiyah_id)?.name;
  const method_name = methods.find(({ id }) => id === Number(sent.method_id))?.name;
  return {
    topic: topic.id,
    topic_name: topic.name,
    type_name: stages.find(({ id }) => id === Number(sent.type_id))?.name,
    method_name,
    recitation_method: String(sent.level ?? method_name ?? topic.name),
    source_name: kitab ?? practice,
    remarks: String(sent.notes ?? ""),
  };
}

/** A part of the academic service: study groups, what their pupils are to recite, and what they have recited. */
export const recitation = new Hono()
  .get("/recitation/topic/list", (c) => ok(c, topics))
  .get("/recitation/topic/type/list", (c) => ok(c, c.req.query("topic_id") === "1" ? stages : []))
  .get("/recitation/topic/type/method/list", (c) =>
    ok(
      c,
      methods.filter(({ type_id }) => type_id === Number(c.req.query("type_id"))),
    ),
  )
  .get("/kitab/list", (c) => ok(c, page(kitabs, c.req.query())))
  .get("/ubudiyah/list", (c) => ok(c, page(practices, c.req.query())))

  .get("/recitation/topic/majlis", (c) => {
    const { id } = signedIn(c);
    return ok(
      c,
      state().majelis.filter(({ user }) => user === id),
    );
  })
  .post("/recitation/topic/majlis", async (c) => {
    const { id: user } = staff(c);
    const { name, topic_ids } = await body(c);
    if (!name) refuse("Nama majelis harus diisi.");
    const majelis = { id: nextId(), user, majlis_name: String(name), topics: topicsOf(topic_ids) };
    state().majelis.push(majelis);
    return ok(c, majelis);
  })
  .patch("/recitation/topic/majlis", async (c) => {
    const { id, name, topic_ids } = await body(c);
    return ok(c, Object.assign(ownMajelis(c, id), { majlis_name: String(name), topics: topicsOf(topic_ids) }));
  })
  .delete("/recitation/majlis", (c) => {
    const { id } = ownMajelis(c, c.req.query("id"));
    state().majelis = state().majelis.filter((one) => one.id !== id);
    state().members = state().members.filter(({ majlis }) => majlis !== id);
    return ok(c, id);
  })

  .get("/academic/ustadz/student/list", (c) => {
    const { majlis_id, search } = c.req.query();
    const majelis = ownMajelis(c, majlis_id);
    const rows = state()
      .members.filter(({ majlis }) => majlis === majelis.id)
      .map(({ id, student }) => ({ id, pupil: db.students.find((one) => one.id === student) }))
      .filter(({ pupil }) => matches(pupil?.name, search) || matches(pupil?.nis, search))
      .map(({ id, pupil }) => ({
        id,
        student_id: pupil?.id,
        student_name: pupil?.name,
        student_nis: pupil?.nis,
        student_school_name: pupil?.school_name,
        ustadz_uid: majelis.user,
      }));
    return ok(c, page(rows, c.req.query()));
  })
  .post("/academic/ustadz/student", async (c) => {
    const { student_id, majlis_id } = await body(c);
    const { id: majlis } = ownMajelis(c, majlis_id);
    const student = Number(student_id);
    if (state().members.some((one) => one.majlis === majlis && one.student === student))
      refuse("Santri sudah menjadi anggota majelis ini.");
    const member = { id: nextId(), majlis, student };
    state().members.push(member);
    return ok(c, member);
  })
  .delete("/academic/ustadz/student", (c) => {
    const id = Number(c.req.query("student_tahfidz_id"));
    const member = state().members.find((one) => one.id === id) ?? refuse("Anggota tidak ditemukan.");
    ownMajelis(c, member.majlis);
    state().members = state().members.filter((one) => one !== member);
    return ok(c, id);
  })

  .post("/recitation/student/list/v2", listTargets(false))
  .post("/recitation/student/parent/list/v2", listTargets(true))
  .post("/recitation/student/v2", async (c) => {
    const sent = await body(c);
    const { id: user, name: murobbi_name } = leaderOf(c, sent.student_id);
    const target = { ...sent, ...named(sent), id: nextId(), student: Number(sent.student_id), user, murobbi_name };
    state().targets.unshift(target as unknown as ReturnType<typeof targetOf>);
    return ok(c, target);
  })
  .patch("/recitation/student/v2", async (c) => {
    const sent = await body(c);
    const target = targetOf(sent.id);
    leaderOf(c, target.student);
    return ok(
      c,
      Object.assign(target, { ...sent, ...named(sent), student: target.student } as Partial<RecitationTarget>),
    );
  })
  .delete("/recitation/student", (c) => {
    const target = targetOf(c.req.query("id"));
    leaderOf(c, target.student);
    state().targets = state().targets.filter((one) => one !== target);
    state().progress = state().progress.filter((one) => one.target !== target.id);
    return ok(c, target.id);
  })

  .post("/recitation/student/progress/list", listProgress(false))
  .post("/recitation/student/parent/progress/list", listProgress(true))
  .post("/recitation/student/progress/v2", async (c) => {
    const sent = await body(c);
    const target = targetOf(sent.recitation_id);
    const { name: murobbi_name } = leaderOf(c, target.student);
    const entry = { ...sent, id: nextId(), target: target.id, murobbi_name, created_on: now() };
    state().progress.unshift(entry as unknown as RecitationProgress & { target: number });
    return ok(c, entry);
  })
  .patch("/recitation/student/progress/v2", async (c) => {
    const sent = await body(c);
    const entry = state().progress.find((one) => one.id === sent.id) ?? refuse("Progress tidak ditemukan.");
    leaderOf(c, targetOf(entry.target).student);
    return ok(c, Object.assign(entry, sent));
  })
  .delete("/recitation/student/progress", (c) => {
    const entry =
      state().progress.find((one) => one.id === Number(c.req.query("id"))) ?? refuse("Progress tidak ditemukan.");
    leaderOf(c, targetOf(entry.target).student);
    state().progress = state().progress.filter((one) => one !== entry);
    return ok(c, entry.id);
  });

/** Stores a guardian's comment on what a pupil has recited. Returns false if there is no such recitation. */
export function commentRecitation(c: Context, id: unknown, reply: unknown): boolean {
  const entry = state().progress.find((one) => one.id === Number(id));
  if (!entry) return false;
  readerOf(c, targetOf(entry.target).student, true);
  entry.guardian_reply = String(reply ?? "");
  return true;
}

/*
 * Homeroom teachers list their classes and write remarks and LKS evaluations about the pupils in
 * them. The write requests look up the pupil first and pass the pupil's class to teacherOf, which
 * decides on the right. Evaluations are kept in db.scores.lks in a compact form, which lksOf
 * expands for readers, and remarks in db.scores.remarks. Requests that change or announce an
 * evaluation go through storedLks.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { toSentenceCase } from "../../src/helpers/text";
import { body, ok, refuse } from "../answers";
import { now } from "../clock";
import { homerooms } from "../data/lessons";
import { periods } from "../data/periods";
import type { LksScore } from "../data/scores";
import { classes, schools } from "../data/students";
import { teacherOf } from "../rights";
import { signedIn } from "../session";
import { db, newId } from "../state";

/**
 * This yields undefined for an unknown pupil, unlike a lookup that refuses, so callers have to
 * deal with that themselves.
 */
const pupil = (student: unknown) => db.students.find(({ id }) => id === Number(student));

/** A part of the academic service: the classes whose homeroom teacher the user is. */
export const homeroom = new Hono().get("/homeroom/class/list", (c) => {
  const { id: teacher_id, name: teacher_name } = signedIn(c);
  // The first entry of periods counts as the current one, and every class in the reply carries it.
  const [current] = periods();
  const mine = homerooms.filter(({ user }) => user === teacher_id).map(({ room }) => room);
  const found = classes.filter(({ id }) => mine.includes(id));
  return ok(
    c,
    found.map(({ id, name, school_id }) => ({
      school_id,
      school_name: schools.find((school) => school.id === school_id)?.name,
      class_id: id,
      class_name: name,
      academic_period_id: current?.id,
      academic_period_name: `${current?.year_start}/${current?.year_end} ${toSentenceCase(current?.semester).trim()}`,
      teacher_id,
      teacher_name,
    })),
  );
});

/**
 * The ids follow the order of the names and start at 1, so inserting a theme in the middle would
 * shift the ids after it.
 */
const themes = ["Membaca", "Berhitung", "Kebersihan"].map((name, index) => ({ id: index + 1, name }));

/** An LKS evaluation in the fields that teachers read. Homeroom teachers write these about their pupils, by theme. */
function lksOf({ student, period, month = "", ...evaluation }: LksScore) {
  // Names, school and level are looked up at the time of reading, since an evaluation stores only
  // the ids of its pupil and period.
  const { name: student_name, school_id, class_level_id } = pupil(student) ?? {};
  const { year_start, year_end, semester } = periods().find(({ id }) => id === period) ?? {};
  // The stored month "2030-03" becomes the year 2030 and the month 3. Without a month the text is
  // empty, which gives the year 0 and an undefined month.
  const [period_year, period_month] = month.split("-").map(Number);
  return {
    ...evaluation,
    ...{ student_name, school_id, class_level_id, period_id: period, period_year, period_month },
    ...{ period_year_start: year_start, period_year_end: year_end, period_semester: semester },
  };
}

/**
 * The nested shape in which the app sends an evaluation. It is only asserted by casts and not
 * checked at run time, hence the optional chaining where parts may be absent.
 */
interface SentLks {
  student: { id: number };
  school: { id: number };
  class: { level: { id: number } };
  period: { id: number; month: number; year_month: number };
  score: { value: number | null; for: "monthly" | "semester" };
  description: string | null;
  image: string | null;
  lks: { id: number | null; name: string };
}

/**
 * The evaluation that a request names by its id, in the field `field`. A request that changes an evaluation also has to
 * name the pupil's school and class level, and the semester.
 */
async function storedLks(c: Context, field = "id") {
  const sent = await body(c);
  const stored =
    db.scores.lks.find(({ id }) => id === Number(sent[field])) ?? refuse("Penilaian tidak ditemukan.", 404);
  const student = pupil(stored.student);
  // The right depends on the class of the pupil in the stored evaluation, so a request can't gain
  // it by naming another pupil.
  teacherOf(c, student?.class_id);
  const { school, class: room, period } = sent as unknown as SentLks;
  const place = [school?.id, room?.level.id, period?.id];
  // Arrays in a template become text joined by commas, so school 1, level 7 and period 2 are
  // compared as "1,7,2". This also makes 7 and "7" equal. Requests that name the evaluation by
  // another field skip the comparison.
  if (field === "id" && `${place}` !== `${[student?.school_id, student?.class_level_id, stored.period]}`)
    refuse("Sekolah, tingkat atau periode salah.");
  return { stored, sent: sent as unknown as SentLks };
}

/**
 * The only fields that an update may change. Pupil, period, month and theme stay as they were at
 * creation.
 */
const fieldsIn = ({ score, description, image }: SentLks) => ({ score: score.value, description, image });

/**
 * Shared by creating and updating: a remark is identified by pupil and period together, and it is
 * left to the caller whether an existing one is an error or a requirement.
 */
const readRemark = async (c: Context) => {
  const { student, period, remarks, teacher_name } = (await body(c)) as Record<string, { id: number }>;
  teacherOf(c, pupil(student?.id)?.class_id);
  const about = { student: Number(student?.id), period: Number(period?.id) };
  const stored = db.scores.remarks.find((one) => one.student === about.student && one.period === about.period);
  return { stored, about, fields: { remarks: String(remarks ?? ""), teacher_name: String(teacher_name ?? "") } };
};

/** A part of the reports service: what homeroom teachers write about their pupils. */
export const homeroomReports = new Hono()
  .post("/evaluation/remarks/create", async (c) => {
    const { stored, about, fields } = await readRemark(c);
    // This keeps a single remark per pupil and period, on which the lookup with find in readRemark
    // relies.
    if (stored) refuse("Catatan siswa ini sudah ada.");
    const made = { ...about, ...fields, feedbacks: "", guardian_name: "" };
    db.scores.remarks.push(made);
    return ok(c, made);
  })
  .post("/evaluation/remarks/update", async (c) => {
    const { stored, fields } = await readRemark(c);
    return ok(c, Object.assign(stored ?? refuse("Catatan tidak ditemukan.", 404), fields));
  })
  .get("/evaluation/lks/list", (c) => {
    // This route has to stay before the one with :kind, which would also match "list" and treat it
    // as a kind of evaluation.
    signedIn(c);
    return ok(c, themes);
  })
  .get("/evaluation/lks/:kind", (c) => {
    const { student, period } = c.req.query();
    teacherOf(c, pupil(student)?.class_id);
    // The kind in the path is compared with score_for, so "monthly" and "semester" select the
    // evaluations created with that value.
    const found = db.scores.lks.filter(
      (one) =>
        one.score_for === c.req.param("kind") && one.student === Number(student) && one.period === Number(period),
    );
    return ok(c, found.map(lksOf));
  })
  .post("/evaluation/lks/create", async (c) => {
    const sent = (await body(c)) as unknown as SentLks;
    const student = pupil(sent.student?.id) ?? refuse("Siswa tidak ditemukan.", 404);
    teacherOf(c, student.class_id);
    const { id: period, month, year_month } = sent.period;
    if (!sent.lks.name) refuse("Tema harus dipilih.");
    // The month is stored only if it is above 0: year_month 2030 and month 3 give "2030-03". The
    // padding to two digits keeps the format the same for all months.
    const made: LksScore = {
      id: newId(db.scores.lks),
      student: student.id,
      period,
      score_for: sent.score.for,
      ...(month > 0 && { month: `${year_month}-${String(month).padStart(2, "0")}` }),
      lks_id: sent.lks.id,
      lks_name: sent.lks.name,
      ...fieldsIn(sent),
    };
    db.scores.lks.unshift(made);
    return ok(c, { id: made.id });
  })
  .post("/evaluation/lks/update", async (c) => {
    const { stored, sent } = await storedLks(c);
    // The stored object is changed in place, so its position in the list stays the same.
    Object.assign(stored, fieldsIn(sent));
    return ok(c);
  })
  .post("/evaluation/lks/delete", async (c) => {
    const { stored } = await storedLks(c);
    db.scores.lks = db.scores.lks.filter((one) => one !== stored);
    return ok(c);
  })
  .post("/evaluation/lks/send_notification", async (c) => {
    // Here the evaluation is named by report_id, so school, level and period needn't be sent, but
    // the teacher's right is still checked.
    const { stored } = await storedLks(c, "report_id");
    // The notice belongs to the pupil through student_id. A missing score is shown as "-", while a
    // score of 0 is shown as 0, because ?? replaces only null and undefined.
    db.notices.unshift({
      id: 1000 + db.notices.length,
      title: "Penilaian LKS",
      content: `${pupil(stored.student)?.name} mendapat nilai ${stored.score ?? "-"} untuk ${stored.lks_name}.`,
      click_action: "",
      student_id: stored.student,
      created_on: now(),
    });
    return ok(c);
  });

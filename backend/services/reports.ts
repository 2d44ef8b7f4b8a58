import type { Context } from "hono";
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { type Competence, courses, type DailyScore } from "../data/scores";
import { guardianOf, leads, readerOf } from "../rights";
import { db } from "../state";

/** The lowest score that is a pass. */
const CRITERIA = 75;

const mean = (values: number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);

export interface Scope {
  student: number;
  period: number;
  /** "YYYY-MM". Without a month it is about the whole semester. */
  month?: string;
}

/** Whose results a request asks for, and of which time. Only for the pupil's guardians. */
async function readScope(c: Context): Promise<Scope> {
  const { student_id, period_id, month, year } = await body(c);
  const student = Number(student_id);
  guardianOf(c, student);
  return { student, period: Number(period_id), month: month ? `${year}-${month}` : undefined };
}

export const isAbout =
  ({ student, period, month }: Scope) =>
  (one: { student: number; period: number; date?: string; month?: string }) =>
    one.student === student && one.period === period && (!month || (one.date ?? one.month)?.startsWith(month));

/**
 * Sums up a pupil's daily scores in one course, of which there has to be at least one. A semester's result is the mean
 * of its tests, a month's result the mean of its daily scores.
 */
function summaryOf(about: Scope, scores: DailyScore[]) {
  const [{ course, type } = { course: 0, type: "knowledge" as Competence }] = scores;
  const tests = db.scores.tests.filter((one) => isAbout(about)(one) && one.course === course && one.type === type);
  const counted = about.month ? scores.map(({ value }) => value) : tests.map(({ score }) => score);
  const result = counted.length ? mean(counted) : undefined;
  return {
    competency_type: type,
    criteria: CRITERIA,
    weekly: mean(scores.map(({ value }) => value)),
    ...Object.fromEntries(tests.map(({ test, score }) => [test, score])),
    result,
    description: { desc: result && result >= CRITERIA ? "Sudah tuntas." : "" },
  };
}

const kinds: [Competence, string][] = [
  ["knowledge", "Pengetahuan"],
  ["skill", "Keterampilan"],
];

/** A pupil's results by group of courses, course and kind of competence. */
export function courseScores(about: Scope) {
  const mine = db.scores.daily.filter(isAbout(about));
  const groups: Record<string, Record<string, object>> = {};
  for (const { id, name, group } of courses) {
    const summaries = kinds.flatMap(([type, label]) => {
      const scores = mine.filter((one) => one.course === id && one.type === type);
      return scores.length ? [[label, summaryOf(about, scores)]] : [];
    });
    if (summaries.length) groups[`${group}`] = { ...groups[`${group}`], [name]: Object.fromEntries(summaries) };
  }
  return { "Pengetahuan & Keterampilan": groups };
}

export function attitudes(about: Scope) {
  const mine = db.scores.daily.filter(isAbout(about));
  const judged = (type: Competence) => {
    const values = mine.filter((one) => one.type === type).map(({ value }) => value);
    if (!values.length) return undefined;
    const predicated = mean(values) >= 4 ? "Sangat Baik" : "Baik";
    return { result: mean(values), predicated, description: { desc: `${predicated} di dalam maupun di luar kelas.` } };
  };
  return { Sikap: { "Sikap Sosial": judged("social"), "Sikap Spiritual": judged("spiritual") } };
}

/** How active a pupil was in one course or in all, and their rank among the classmates. */
function rankingOf(about: Scope, course?: number) {
  const room = db.students.find(({ id }) => id === about.student)?.class_id;
  const score = (student: number) => {
    const scores = db.scores.activeness.filter(
      (one) => isAbout({ ...about, student })(one) && (!course || one.course === course),
    );
    return scores.length ? mean(scores.map(({ value }) => value)) : 0;
  };
  const ownScore = score(about.student);
  const better = db.students.filter(({ id, class_id }) => class_id === room && score(id) > ownScore);
  return { score: ownScore, ranking: ownScore ? better.length + 1 : "-" };
}

const activeness = (about: Scope) => ({
  ranking_overall: rankingOf(about).ranking.toString().replace("-", ""),
  courses: courses.map(({ id, name }) => ({ course_name: name, ...rankingOf(about, id) })),
});

const lks = (score_for: "monthly" | "semester") => async (c: Context) => {
  const about = await readScope(c);
  return ok(
    c,
    db.scores.lks.filter((one) => one.score_for === score_for && isAbout(about)(one)),
  );
};

/** A part of the reports service: what guardians read of their children's results. */
export const reports = new Hono()
  .post("/evaluation/cumulative/monthly/guardian/list", async (c) =>
    ok(c, { competency: courseScores(await readScope(c)) }),
  )
  .post("/evaluation/cumulative/guardian/list", async (c) => {
    const about = await readScope(c);
    return ok(c, { competency: courseScores(about), non_competency: attitudes(about) });
  })
  .post("/evaluation/lks/guardian/monthly", lks("monthly"))
  .post("/evaluation/lks/guardian/semester", lks("semester"))
  .post("/evaluation/activeness_daily/guardian/:span", async (c) => ok(c, activeness(await readScope(c))))
  .get("/evaluation/remarks", (c) => {
    const student = Number(c.req.query("student"));
    readerOf(c, student);
    return ok(c, db.scores.remarks.find(isAbout({ student, period: Number(c.req.query("period")) })));
  })
  .post("/evaluation/remarks/1/feedback/create", async (c) => {
    const { student, period, feedbacks } = (await body(c)) as Record<string, { id: number }>;
    const { name } = guardianOf(c, student?.id);
    const about = { student: Number(student?.id), period: Number(period?.id) };
    const remark = db.scores.remarks.find(isAbout(about)) ?? refuse("Belum ada catatan wali kelas.", 404);
    const removed = c.req.query("delete") === "1";
    Object.assign(remark, { feedbacks: removed ? "" : String(feedbacks), guardian_name: removed ? "" : name });
    return ok(c);
  })
  .get("/xtracurricula/student/report", (c) => {
    const [student, period, program] = ["student", "period", "program"].map((name) => Number(c.req.query(name)));
    if (!leads(c, program)) guardianOf(c, student);
    const isAsked = isAbout({ student: student ?? 0, period: period ?? 0 });
    return ok(
      c,
      db.scores.programScores.find((one) => isAsked(one) && one.program === program),
    );
  });

import type { Context } from "hono";
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { type Competence, courses, type DailyScore } from "../data/scores";
import { guardianOf, leads, readerOf } from "../rights";
import { db } from "../state";

/** The least score to pass. */
const CRITERIA = 75;

const mean = (values: number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);

export interface Asked {
  student: number;
  period: number;
  /** "YYYY-MM"; without it the whole period. */
  month?: string;
}

/** What a guardian asks about; nobody else's request gets further. */
async function asked(c: Context): Promise<Asked> {
  const { student_id, period_id, month, year } = await body(c);
  const student = Number(student_id);
  guardianOf(c, student);
  return { student, period: Number(period_id), month: month ? `${year}-${month}` : undefined };
}

export const isAbout =
  ({ student, period, month }: Asked) =>
  (one: { student: number; period: number; date?: string; month?: string }) =>
    one.student === student && one.period === period && (!month || (one.date ?? one.month)?.startsWith(month));

/** A summary exists from the first daily score on. A period's result is that of its tests, a month's that of its days. */
function summaryOf(about: Asked, scores: DailyScore[]) {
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

/** By group, course and kind of competence. */
export function courseScores(about: Asked) {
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

export function attitudes(about: Asked) {
  const mine = db.scores.daily.filter(isAbout(about));
  const judged = (type: Competence) => {
    const values = mine.filter((one) => one.type === type).map(({ value }) => value);
    if (!values.length) return undefined;
    const predicated = mean(values) >= 4 ? "Sangat Baik" : "Baik";
    return { result: mean(values), predicated, description: { desc: `${predicated} di dalam maupun di luar kelas.` } };
  };
  return { Sikap: { "Sikap Sosial": judged("social"), "Sikap Spiritual": judged("spiritual") } };
}

/** How a pupil stands among the classmates in one course, or in all. */
function rankingOf(about: Asked, course?: number) {
  const room = db.students.find(({ id }) => id === about.student)?.class_id;
  const score = (student: number) => {
    const scores = db.scores.activeness.filter(
      (one) => isAbout({ ...about, student })(one) && (!course || one.course === course),
    );
    return scores.length ? mean(scores.map(({ value }) => value)) : 0;
  };
  const own = score(about.student);
  const before = db.students.filter(({ id, class_id }) => class_id === room && score(id) > own);
  return { score: own, ranking: own ? before.length + 1 : "-" };
}

const activeness = (about: Asked) => ({
  ranking_overall: rankingOf(about).ranking.toString().replace("-", ""),
  courses: courses.map(({ id, name }) => ({ course_name: name, ...rankingOf(about, id) })),
});

const lks = (score_for: "monthly" | "semester") => async (c: Context) => {
  const about = await asked(c);
  return ok(
    c,
    db.scores.lks.filter((one) => one.score_for === score_for && isAbout(about)(one)),
  );
};

/** Results at school. */
export const reports = new Hono()
  .post("/evaluation/cumulative/monthly/guardian/list", async (c) =>
    ok(c, { competency: courseScores(await asked(c)) }),
  )
  .post("/evaluation/cumulative/guardian/list", async (c) => {
    const about = await asked(c);
    return ok(c, { competency: courseScores(about), non_competency: attitudes(about) });
  })
  .post("/evaluation/lks/guardian/monthly", lks("monthly"))
  .post("/evaluation/lks/guardian/semester", lks("semester"))
  .post("/evaluation/activeness_daily/guardian/:span", async (c) => ok(c, activeness(await asked(c))))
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

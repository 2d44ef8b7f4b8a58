/** The fields in which a teacher types one day's scores, and what is sent of them. */
import { formatDateTime } from "../../../helpers/dates";
import type { Part } from "../../../helpers/merge";
import { recordOf } from "../../../helpers/rows";
import { type Competence, competencyIdOf, type EvaluationType, ofGroup } from "../competences/types";
import type { StudentRow } from "../students";
import { type Context, headOf, subjectOf } from "../subject";
import type { DailyScore, Scores, ScoringFormat } from "./records";

/** The parameters that the screens about one pupil's scores pass on to each other. */
export interface ScoreParams extends Context {
  student: StudentRow;
  /** The day of the lesson, by default today. */
  selectedDate?: Date | string;
}

/** What the teacher has typed. */
export interface Marked {
  /** The scores, by the names of their fields. */
  values: Record<string, number>;
  remedial: boolean;
}

export interface Typed extends Marked {
  competence: Competence;
}

const REMEDIAL = "remedi";
/** The name of a field as the user reads it: the service's names have underscores in place of blanks. */
export const titleOf = (key: string) => key.replaceAll("_", " ");

/** The scores that the teacher types for a competence of this type, each with the value that it has before. */
function formatOf(
  type: EvaluationType,
  competence: Competence,
  formats: ScoringFormat[] = [],
): Record<string, unknown> {
  const { format } = formats.find((one) => one.type === competence.type) ?? {};
  return (type === "competency" ? format?.weekly : format) ?? {};
}

/** Names of the fields to fill in. */
export function fieldsOf(type: EvaluationType, { competence, remedial }: Typed, formats?: ScoringFormat[]): string[] {
  const keys = Object.keys(formatOf(type, competence, formats));
  return keys.filter((key) => (key === REMEDIAL ? remedial : type === "competency" || key === "score"));
}

const numberOf = (score: Scores[string]) => (score === null || score === undefined ? undefined : Number(score));

/** The scores of a day, as its card shows them. */
export function tilesOf({ group_name, attempt, value }: DailyScore) {
  const { scores, metrics } = value;
  const shown = (ofGroup(group_name) === "competency" && recordOf(metrics)) || scores;
  const tile = (title: string, score: Scores[string], isRemedi = false) => ({
    title,
    score: numberOf(score),
    isRemedi,
  });
  const tiles = Object.entries(shown ?? {}).map(([key, score]) => tile(titleOf(key), score));
  return attempt === "remedial" ? [...tiles, tile("Remedi", scores?.[REMEDIAL], true)] : tiles;
}

/** What the fields hold when the form opens: nothing for a new score, else what is stored. */
export function markedOf(stored?: DailyScore): Marked {
  if (!stored) return { values: {}, remedial: false };
  const { metrics, scores } = stored.value;
  const remedial = stored.attempt === "remedial";
  const allScores = {
    ...(recordOf(metrics) ?? { score: scores?.nh }),
    ...(remedial && { [REMEDIAL]: scores?.[REMEDIAL] }),
  };
  const numbers = Object.entries(allScores).map(([key, score]) => [key, numberOf(score)]);
  return { values: Object.fromEntries(numbers.filter(([, score]) => score !== undefined)), remedial };
}

export const markedParts: Part<Marked>[] = [
  {
    of: ["values", "remedial"],
    says: ({ values }) =>
      Object.entries(values)
        .map(([key, score]) => `${titleOf(key)}: ${score}`)
        .join("\n"),
  },
];

/** The competence that a score was given for, in the form in which lists of competences have it. */
export const competenceOf = ({ competency_id, competency_title, competency_type }: DailyScore): Competence => ({
  id: competency_id,
  competency_id,
  title: competency_title,
  type: competency_type,
});

const attemptOf = ({ remedial }: Typed) => (remedial ? "remedial" : "first");

export interface Written {
  params: ScoreParams;
  type: EvaluationType;
  /** Whether the pupil's list of daily scores was empty when the teacher began a new one. */
  isFinalScore?: boolean;
  formats?: ScoringFormat[];
  /** The teacher's name. */
  author?: string;
  today?: Date;
}

export function newScore(typed: Typed, { params, type, isFinalScore, formats, author, today = new Date() }: Written) {
  const { student, item, selectedDate = today } = params;
  const subject = subjectOf(params);
  const head = headOf(student, subject);
  const { competence, values } = typed;
  const { [REMEDIAL]: _, ...initial } = formatOf(type, competence, formats);
  return {
    ...head,
    student: { ...head.student, nisn: String(head.student.nisn ?? "") },
    school: { ...head.school, level: head.school.level ?? "sma" },
    course: subject.course,
    session: item?.session,
    competency: { id: competencyIdOf(competence), title: competence.title, type: competence.type },
    teaching: {
      date: formatDateTime(today, "YYYY-MM-DD"),
      month: today.getMonth() + 1,
      year: today.getFullYear(),
    },
    attempt: attemptOf(typed),
    value: typed.remedial ? values : { ...initial, ...values },
    creator_name: author || "dev",
    final_score: type === "non_competency" || isFinalScore ? 1 : 0,
    attendance_activity_date: formatDateTime(selectedDate, "YYYY-MM-DD"),
  };
}

export const changedScore = (score: DailyScore, typed: Typed, isFinalScore = false) => ({
  // A pupil may have two scores in one competence, which only the id tells apart.
  id: score.id,
  student: { id: score.student_id },
  school: { id: score.school_id },
  class: { id: score.class_id },
  period: { id: score.period_id },
  course: { id: score.course_id },
  competency: { id: score.competency_id, type: score.competency_type },
  attempt: attemptOf(typed),
  value: typed.values,
  final_score: isFinalScore ? 1 : 0,
});

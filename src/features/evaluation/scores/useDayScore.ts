import { useUser } from "../../../core/user";
import { competencyIdOf, type EvaluationType } from "../competences/types";
import { dailyScoresOf, summariesOf } from "../requests";
import { idOf } from "../students";
import { subjectOf } from "../subject";
import { useStudentRecord } from "../useStudentRecord";
import { changedScore, newScore, type ScoreParams, type Typed } from "./daily";
import type { DailyScore, ScoringFormat } from "./records";

export interface DayParams extends ScoreParams {
  /** The score that is changed. */
  data?: DailyScore;
  isFinalScore?: boolean;
  evaluationType?: EvaluationType;
}

interface DayScore {
  params: DayParams;
  type: EvaluationType;
  formats?: ScoringFormat[];
}

/** Keeps a day's score; all that is worked out of it loads anew. */
export function useDayScore({ params, type, formats }: DayScore) {
  const { data: stored, isFinalScore } = params;
  const author = useUser().user?.name;
  const subject = subjectOf(params);
  const student = idOf(params.student);
  const scores = dailyScoresOf(type);
  const lists = (["competency", "non_competency"] as const).map((kind) => dailyScoresOf(kind).list(student, subject));
  return useStudentRecord({
    held: scores.list(student, subject),
    stored,
    needsData: true,
    create: (typed: Typed) => scores.create(newScore(typed, { params, type, isFinalScore, formats, author })),
    update: (score, typed) => scores.update(changedScore(score, typed, isFinalScore)),
    remove: ({ id }) => scores.remove(id),
    find: (entries, { competence }) =>
      entries.find(({ competency_id }) => String(competency_id) === String(competencyIdOf(competence))),
    refreshes: [...lists.map(({ name }) => name), ...summariesOf(student)],
    done: (deed) => `Penilaian berhasil ${deed === "create" ? "disimpan" : "diupdate"}`,
  });
}

import { getScoreRemarks } from "../../../components/look/scores";
import type { Part } from "../../../helpers/merge";
import type { CumulativeScore, Test, TestScore } from "./records";
import { isPassed, scoreOf } from "./summary";

export type SummaryType = "Pengetahuan" | "Keterampilan";

const hidden = ["result", "converted", "competency_type", "predicated", "criteria", "description"];

/** The scores that a result is made of. */
export const partsOf = (record: CumulativeScore) =>
  Object.entries(record).flatMap(([kind, value]) => {
    const score = hidden.includes(kind) ? undefined : scoreOf(value);
    return score ? [{ title: getScoreRemarks(kind), score }] : [];
  });

/**
 * The tests that the teacher can score now. A second attempt (`remedial`) is possible after both tests, if the pupil
 * hasn't passed.
 */
export function testsOf(type: SummaryType, record: CumulativeScore): [Test, string][] {
  if (type === "Keterampilan") return [];
  const remedial = record.remedial || (record.mid_semester && record.end_semester && !isPassed(record));
  return [
    ["mid_semester", "Tengah Semester"],
    ["end_semester", "Akhir Semester"],
    ...(remedial ? [["remedial", "Remedial"] as [Test, string]] : []),
  ];
}

export const mayRetry = (type: SummaryType, record: CumulativeScore): boolean =>
  type === "Keterampilan" && (!!record.remedial || !isPassed(record));

export interface Marks {
  test: Test;
  main?: number;
  /** The second attempt, only for skills. */
  remedial?: number;
}

export const marksOf = (type: SummaryType, record: CumulativeScore, test?: Test): Marks => {
  const chosen = test ?? (type === "Pengetahuan" ? "mid_semester" : "result");
  return {
    test: chosen,
    main: scoreOf(record[chosen]),
    remedial: type === "Keterampilan" ? scoreOf(record.remedial) : undefined,
  };
};

export const marksParts: Part<Marks>[] = [
  { of: ["main"], says: ({ main }) => `Nilai Hasil: ${main ?? "-"}` },
  { of: ["remedial"], says: ({ remedial }) => `Remedi: ${remedial ?? "-"}` },
];

/**
 * The score to send, or undefined if there was none and none was typed. A score that the teacher has emptied is sent as
 * 0.
 */
export function testScore(
  { test, main, remedial }: Marks,
  before: Marks,
): Pick<TestScore, "score" | "type"> | undefined {
  const scores = [main, remedial, before.main, before.remedial];
  if (scores.every((score) => score === undefined)) return undefined;
  return { score: remedial || main || 0, type: remedial ? "remedial" : test };
}

export const savedWords = (test: Test): string =>
  `${test === "remedial" ? "Remedial" : `Test/Ujian ${getScoreRemarks(test)}`} berhasil disimpan`;

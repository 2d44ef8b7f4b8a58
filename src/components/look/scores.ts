import type { Color } from "../../core/theme";

/** The two groups of scores: attitude, and knowledge and skill. */
export type ScoreGroup = "Sikap" | "Pengetahuan & Keterampilan";

export const competenceData = ["knowledge", "skill"];
export const nonCompetenceData = ["social", "spiritual"];
export const allCompetenceData = [...competenceData, ...nonCompetenceData];

export const getEvaluationType = (type: string): "non_competency" | "competency" =>
  nonCompetenceData.includes(type) ? "non_competency" : "competency";

interface ScoreColor {
  /** The background of a tile. */
  light: Color;
  /** The colour of text and icon. */
  default: Color;
}

/** The lowest score for each colour. The highest score is 5 for attitude, and 100 for everything else. */
const limits: [sikap: number, other: number, color: ScoreColor][] = [
  [4, 80, { light: "successLighter", default: "success" }],
  [3, 50, { light: "warningLighter", default: "warning" }],
  [1, 1, { light: "dangerLighter", default: "danger" }],
];

export function getScoreColor(score: unknown, group?: string): ScoreColor {
  const reached = limits.find(
    ([sikap, other]) => typeof score === "number" && score >= (group === "Sikap" ? sikap : other),
  );
  return reached?.[2] ?? { light: "greyLight", default: "greyDark" };
}

const remarks: Record<string, string | undefined> = {
  criteria: "KKM",
  weekly: "Harian",
  mid_semester: "Tengah Semester",
  end_semester: "Akhir Semester",
  end_of_year: "Akhir Tahun",
  result: "Nilai",
  remedial: "Remedi",
};

export const getScoreRemarks = (kind: string): string => remarks[kind] ?? "";

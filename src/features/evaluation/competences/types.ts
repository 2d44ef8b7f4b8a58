import { competenceData, getEvaluationType, nonCompetenceData, type ScoreGroup } from "../../../components/look/scores";
import type { Color } from "../../../core/theme";

export type EvaluationType = "competency" | "non_competency";

/** What a student is to learn, and is scored on. */
export interface Competence {
  id: number | string;
  /** By which a daily score of knowledge or skill names it. */
  competency_id?: number | string;
  title: string;
  /** "knowledge", "skill", "social" or "spiritual". */
  type?: string;
}

export interface Curriculum {
  id: number | string;
  name: string;
}

const types: Record<string, [label: string, color: Color] | undefined> = {
  knowledge: ["Pengetahuan", "warning"],
  skill: ["Keterampilan", "danger"],
  social: ["Sosial", "info"],
  spiritual: ["Spiritual", "success"],
};

export const getCompetenceTypeRemarks = (type = ""): string => types[type]?.[0] ?? "";
export const getCompetenceTypeColor = (type = ""): Color => types[type]?.[1] ?? "grey";

/** How the two kinds of daily scores differ. */
const evaluations = {
  competency: { group: "Pengetahuan & Keterampilan", path: "weekly", max: 100, types: competenceData },
  non_competency: { group: "Sikap", path: "last_week", max: 5, types: nonCompetenceData },
} satisfies Record<EvaluationType, { group: ScoreGroup; path: string; max: number; types: string[] }>;

export const evaluationOf = (type: EvaluationType) => evaluations[type];
export const ofGroup = (group?: string): EvaluationType =>
  group === evaluations.competency.group ? "competency" : "non_competency";

/** By which a score names the competence that it was given for. */
export const competencyIdOf = ({ type = "", competency_id, id }: Competence) =>
  getEvaluationType(type) === "competency" ? competency_id : id;

import { competenceData, getEvaluationType, nonCompetenceData, type ScoreGroup } from "../../../components/look/scores";
import type { Color } from "../../../core/theme";

export type EvaluationType = "competency" | "non_competency";

/** Something that pupils learn and are scored in. */
export interface Competence {
  id: number | string;
  /** The id by which daily scores of knowledge and skills name the competence, instead of `id`. */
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

/** The two types of daily scores: of knowledge and skills, and of attitudes. */
const evaluations = {
  competency: { group: "Pengetahuan & Keterampilan", path: "weekly", max: 100, types: competenceData },
  non_competency: { group: "Sikap", path: "last_week", max: 5, types: nonCompetenceData },
} satisfies Record<EvaluationType, { group: ScoreGroup; path: string; max: number; types: string[] }>;

export const evaluationOf = (type: EvaluationType) => evaluations[type];
export const ofGroup = (group?: string): EvaluationType =>
  group === evaluations.competency.group ? "competency" : "non_competency";

/** The id by which a daily score names its competence. */
export const competencyIdOf = ({ type = "", competency_id, id }: Competence) =>
  getEvaluationType(type) === "competency" ? competency_id : id;

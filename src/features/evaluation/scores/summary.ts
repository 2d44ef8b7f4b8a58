import type { ScoreGroup } from "../../../components/look/scores";
import type { ScoringSelection } from "../scoring/selection";
import type { CumulativeScore, CumulativeScores, Test } from "./records";

export interface SummaryTile {
  title: string;
  group: ScoreGroup;
  record?: CumulativeScore | null;
  /** The text under the title. */
  description: string;
  /** Whether the result is too low to pass. */
  failed: boolean;
}

const places: [title: string, group: ScoreGroup][] = [
  ["Pengetahuan", "Pengetahuan & Keterampilan"],
  ["Keterampilan", "Pengetahuan & Keterampilan"],
  ["Sikap Sosial", "Sikap"],
  ["Sikap Spiritual", "Sikap"],
];

/** The score as a number. If there is none, the service sends nothing or 0, and this is undefined. */
export const scoreOf = (value: unknown): number | undefined => Number(value) || undefined;
export const isPassed = ({ result, criteria }: CumulativeScore) => (scoreOf(result) ?? 0) >= (scoreOf(criteria) ?? 0);

const tests: [Test, string][] = [
  ["mid_semester", "PTS"],
  ["end_semester", "PAS"],
  ["remedial", "Remedi."],
];

function describe(title: string, group: ScoreGroup, record: CumulativeScore): string {
  if (group === "Sikap") return "Klik untuk melihat deskripsi";
  if (!scoreOf(record.result)) return "Klik untuk melakukan Test/Ujian";
  if (title === "Keterampilan") return "Klik untuk melakukan Remedi";
  const done = tests.filter(([kind]) => record[kind]);
  return done.map(([, name]) => name).join(",");
}

/** The tiles of a pupil's results, in the order in which the page shows them. */
export function summaryTiles(
  { course_group_name, mapel_name_input }: ScoringSelection,
  courses: CumulativeScores | null | undefined,
  attitudes: CumulativeScores | null | undefined,
): SummaryTile[] {
  const course = courses?.["Pengetahuan & Keterampilan"]?.[course_group_name || "null"]?.[mapel_name_input];
  return places.map(([title, group]) => {
    const record = group === "Sikap" ? attitudes?.Sikap?.[title] : course?.[title];
    return {
      title,
      group,
      record,
      description: record ? describe(title, group, record) : "",
      failed: !!record && !isPassed(record),
    };
  });
}

import { useReads } from "../../../core/useReads";
import type { GuardianStudent } from "../../students";
import type { AcademicPeriod, ProgramScore, ReportData } from "./records";
import { programScore } from "./requests";

/** A pupil's scores in extracurricular programmes, by the programme's id. */
export function useProgramScores(
  student: GuardianStudent,
  period: AcademicPeriod | undefined,
  programs: ReportData["programs"] | undefined,
) {
  const ids = period ? (programs?.items ?? []).map(({ program_id }) => program_id) : [];
  const reads = useReads<Record<string, ProgramScore>>(
    Object.fromEntries(ids.map((id) => [id, programScore(student, period as AcademicPeriod, id)])),
  );
  return Object.fromEntries(ids.map((id) => [id, reads[id]?.data]));
}

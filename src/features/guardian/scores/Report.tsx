import { Spinner } from "../../../components/look/Spinner";
import { Failed } from "../../../components/page/Failed";
import { navigate } from "../../../core/navigation";
import type { ReadState } from "../../../core/useReads";
import type { GuardianStudent } from "../../students";
import { Feedback } from "./Feedback";
import { Hint } from "./Hint";
import type { AcademicPeriod, ReportData } from "./records";
import { ScoreSection } from "./ScoreSection";
import type { ScoreRow, Section, SectionInput } from "./sections";
import { useDescription } from "./useDescription";

type Reads = { [Name in keyof ReportData]?: ReadState<ReportData[Name]> };

interface ReportProps extends Pick<SectionInput, "programScores"> {
  sectionsOf: (input: SectionInput) => Section[];
  reads: Reads;
  student: GuardianStudent;
  period?: AcademicPeriod;
}

const openCourses = ({ title, score, courses = {} }: ScoreRow) =>
  navigate("santri_nilai_details", { title: title || String(score), data: courses });

/**
 * Why a read has nothing to show yet: it still loads, or it has failed. A remark that the service refuses to show counts
 * as none, not as a failure.
 */
function gapOf(reads: Reads, name: keyof Reads) {
  const { data, error, isLoading, isFetching } = reads[name] ?? {};
  if (data !== undefined || (name === "remark" && error?.refused)) return undefined;
  if (isLoading || (error && isFetching)) return "loading";
  return error ?? undefined;
}

/** A pupil's results, the homeroom teacher's remark, and the guardian's answer to that. */
export function Report({ sectionsOf, reads, programScores, student, period }: ReportProps) {
  const { describe, dialog } = useDescription();
  const names = Object.keys(reads) as (keyof Reads)[];
  const data: Partial<ReportData> = Object.fromEntries(names.map((name) => [name, reads[name]?.data]));
  const retry = () => {
    for (const name of names) if (reads[name]?.error) reads[name].refetch();
  };
  const inPlaceOf = (name: keyof Reads) => {
    const gap = gapOf(reads, name);
    return gap === "loading" ? <Spinner small /> : gap && <Failed onRetry={retry} error={gap} />;
  };
  const sections = sectionsOf({ data, programScores, describe, openCourses });
  return (
    <>
      <Hint />
      {sections.map(({ from, ...section }) => (
        <ScoreSection key={section.title} {...section}>
          {inPlaceOf(from)}
        </ScoreSection>
      ))}
      {data.remark && period ? (
        <Feedback key={period.id} remark={data.remark} {...{ student, period }} />
      ) : (
        sections.every(({ from }) => from !== "remark") && inPlaceOf("remark")
      )}
      {dialog}
    </>
  );
}

import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { StudentInfoCard } from "../../students";
import { CumulativeEvaluation } from "../scores/CumulativeEvaluation";
import { WeeklyEvaluation } from "../scores/WeeklyEvaluation";
import { nameOf, nisOf } from "../students";
import { ProgramEvaluation } from "./ProgramEvaluation";
import type { ScoringParams } from "./records";

/** All scores of a pupil in a course or a programme. */
export default function Evaluation({ route: { params } }: ScreenProps<ScoringParams>) {
  const { student, academic } = params;
  const card = (
    <StudentInfoCard
      name={nameOf(student)}
      nis={nisOf(student)}
      school={academic.mapel_name_input || academic.program_name}
      bordered
    />
  );
  return (
    <Container>
      {academic.program_id ? (
        <>
          {card}
          <ProgramEvaluation params={params} />
        </>
      ) : (
        <WeeklyEvaluation type="Sikap" params={params}>
          {card}
          <CumulativeEvaluation params={params} />
        </WeeklyEvaluation>
      )}
    </Container>
  );
}

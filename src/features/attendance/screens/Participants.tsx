import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { dayOf } from "../../../helpers/dates";
import { LessonPupils } from "../list/LessonPupils";
import { MarkingButtons } from "../list/MarkingButtons";
import { OwnPupils } from "../list/OwnPupils";
import { ProgramPupils } from "../list/ProgramPupils";
import { ScoredPupils } from "../list/ScoredPupils";
import { isSchedule, type ParticipantParams } from "../records";

/** Whoever belongs to a lesson, a programme's meeting, an activity or a gate, to be marked or scored. */
export default function Participants({ route: { params }, navigation }: ScreenProps<ParticipantParams>) {
  const { item, selectedDate = new Date(), type, role, eAttendanceURLType } = params;
  const marking = type === "attendance";
  if (isSchedule(item) && item.course)
    return (
      <Container>
        {marking ? <LessonPupils {...{ item, selectedDate, role }} /> : <ScoredPupils {...{ item, selectedDate }} />}
      </Container>
    );

  const day = params.selectedDate && dayOf(params.selectedDate);
  const list = { item, eAttendanceURLType, selectedDate: day };
  return (
    <Container>
      {isSchedule(item) ? <ProgramPupils {...{ item, selectedDate, role }} /> : <OwnPupils {...params} />}
      {marking && (
        <MarkingButtons
          onScan={() => navigation.navigate("add_participant_scan", list)}
          onNumber={() => navigation.navigate("add_participant", list)}
          onScanner={() =>
            navigation.navigate("add_participant_scan_tool", { id: item?.id, eAttendanceURLType, selectedDate: day })
          }
        />
      )}
    </Container>
  );
}

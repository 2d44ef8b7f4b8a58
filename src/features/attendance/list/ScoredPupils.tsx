import type { ScheduleParams } from "../records";
import { PupilList } from "./PupilList";
import { usePupils } from "./usePupils";

/** A class, each of whose pupils leads on to their scores. */
export const ScoredPupils = (lesson: ScheduleParams) => (
  <PupilList read={usePupils(lesson)} statuses={[]} mode="evaluation" lesson={lesson.item} day={lesson.selectedDate} />
);

import type { ScheduleParams } from "../records";
import { PupilList } from "./PupilList";
import { usePupils } from "./usePupils";

/** A lesson's pupils, each with a link to their scores. */
export const ScoredPupils = (lesson: ScheduleParams) => (
  <PupilList read={usePupils(lesson)} statuses={[]} mode="evaluation" lesson={lesson.item} day={lesson.selectedDate} />
);

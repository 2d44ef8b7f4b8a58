import { memo } from "react";
import { Row } from "../../../components/look/Row";
import { WordMenu } from "../../../components/page/WordMenu";
import type { AcademicStudent } from "../../students";
import { labelOf, shuttleStatuses, stepChoices } from "../steps";

interface RollRowProps {
  student: AcademicStudent;
  /** A key of `shuttleStatuses`. Missing until the driver has marked the pupil. */
  mark?: string;
  onMark: (student: AcademicStudent, mark: string) => void;
}

/** A pupil on the roll. A mark draws only its own row anew, since the roll may be long. */
export const RollRow = memo(function RollRow({ student, mark = "not_served", onMark }: RollRowProps) {
  const { name, nis, school_name, class: room, dormitory_name } = student;
  return (
    <Row
      title={name}
      lines={[[nis, school_name].filter(Boolean).join(" / "), room, dormitory_name]}
      right={
        <WordMenu
          label={name}
          word={labelOf(shuttleStatuses, mark)}
          color={shuttleStatuses.find(({ key }) => key === mark)?.color}
          choices={stepChoices(shuttleStatuses, mark, (key) => onMark(student, key))}
        />
      }
    />
  );
});

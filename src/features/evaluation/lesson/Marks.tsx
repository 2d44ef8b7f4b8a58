import type { AttendanceStatus } from "../../../core/attendance";
import { Box } from "../../../core/theme";
import { choicesFor, type Gate, listName, saveOf } from "./attendanceRows";
import type { AttendanceRow, Perform, ScheduleItem } from "./records";
import { StatusMenu } from "./StatusMenu";
import { type OwnStatus, useOwnStatus } from "./useOwnStatus";

export interface MarksProps {
  data: AttendanceRow;
  /** A lesson or a programme's meeting, whose list saves what is marked. Any other row saves its status by itself. */
  lesson?: ScheduleItem;
  /** What else the list is of. */
  activity?: { id: number | string };
  /** Of a phone that stands at the gate. */
  gate?: Gate;
  /** Today without it. */
  day?: Date;
  /** In which role the user marks. */
  role?: string;
  onUpdateAttendance?: (id: AttendanceRow["id"], status: AttendanceStatus) => void;
  onUpdatePerform?: (id: AttendanceRow["id"], perform: Perform) => void;
}

/** Whether a pupil was there and, in a programme, took part. */
export function Marks({ data, lesson, name, ...props }: MarksProps & { name: string }) {
  const { activity, gate, day, role, onUpdateAttendance, onUpdatePerform } = props;
  const options = choicesFor(data, !!lesson);
  if (!lesson) {
    const own = { row: data, day, role, save: saveOf(gate), list: listName(activity) };
    return <OwnMark key={data.id} {...own} name={name} options={options} />;
  }
  const present = (data.attendance || "present") === "present";
  return (
    <Box gap="s">
      <StatusMenu
        label={`Status ${name}`}
        unset="present"
        value={data.attendance}
        options={options}
        onPick={(status) => onUpdateAttendance?.(data.id, status)}
      />
      {lesson.program && present && onUpdatePerform && (
        <StatusMenu
          label={`Keaktifan ${name}`}
          unset="passive"
          value={data.perform}
          options={["active", "passive"]}
          onPick={(perform) => onUpdatePerform(data.id, perform)}
        />
      )}
    </Box>
  );
}

function OwnMark({ name, options, ...own }: OwnStatus & { name: string; options: AttendanceStatus[] }) {
  const [status, choose] = useOwnStatus(own);
  return <StatusMenu label={`Status ${name}`} unset="present" value={status} options={options} onPick={choose} />;
}

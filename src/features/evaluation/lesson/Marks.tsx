import type { AttendanceStatus } from "../../../core/attendance";
import { Box } from "../../../core/theme";
import { idOf } from "../students";
import type { AttendanceRow, Perform, ScheduleItem } from "./records";
import { StatusMenu } from "./StatusMenu";
import { type OwnStatus, useOwnStatus } from "./useOwnStatus";

export interface MarksProps {
  data: AttendanceRow;
  /** What may be chosen; for girls there is one more. */
  statuses: readonly AttendanceStatus[];
  /** A lesson or a programme's meeting, whose list saves what is marked. */
  lesson?: ScheduleItem;
  /** How any other row saves its status by itself. */
  own?: Omit<OwnStatus, "row">;
  onUpdateAttendance?: (id: AttendanceRow["id"], status: AttendanceStatus) => void;
  onUpdatePerform?: (id: AttendanceRow["id"], perform: Perform) => void;
}

/** Whether a pupil was there and, in a programme, took part. */
export function Marks({ data, statuses, lesson, own, name, ...props }: MarksProps & { name: string }) {
  const { onUpdateAttendance, onUpdatePerform } = props;
  const options = data.student_gender === "P" ? [...statuses, "haid" as const] : statuses;
  if (own) return <OwnMark key={data.id} {...own} row={data} name={name} options={options} />;
  const present = (data.attendance || "present") === "present";
  return (
    <Box gap="s">
      <StatusMenu
        label={`Status ${name}`}
        unset="present"
        value={data.attendance}
        options={options}
        onPick={(status) => onUpdateAttendance?.(idOf(data), status)}
      />
      {lesson?.program && present && onUpdatePerform && (
        <StatusMenu
          label={`Keaktifan ${name}`}
          unset="passive"
          value={data.perform}
          options={["active", "passive"]}
          onPick={(perform) => onUpdatePerform(idOf(data), perform)}
        />
      )}
    </Box>
  );
}

function OwnMark({ name, options, ...own }: OwnStatus & { name: string; options: readonly AttendanceStatus[] }) {
  const [status, choose] = useOwnStatus(own);
  return <StatusMenu label={`Status ${name}`} unset="present" value={status} options={options} onPick={choose} />;
}

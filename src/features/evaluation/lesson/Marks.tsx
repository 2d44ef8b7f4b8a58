import type { AttendanceStatus } from "../../../core/attendance";
import { Box } from "../../../core/theme";
import { idOf } from "../students";
import type { AttendanceRow, Perform, ScheduleItem } from "./records";
import { StatusMenu } from "./StatusMenu";
import { type RowSave, useRowStatus } from "./useRowStatus";

export interface MarksProps {
  data: AttendanceRow;
  /** The statuses to choose from. Girls have one more: "haid", menstruation. */
  statuses: readonly AttendanceStatus[];
  /** The lesson or meeting, if the list saves what the user marks in its rows. */
  lesson?: ScheduleItem;
  /** Given if the row saves its status by itself. */
  rowSave?: Omit<RowSave, "row">;
  onUpdateAttendance?: (id: AttendanceRow["id"], status: AttendanceStatus) => void;
  onUpdatePerform?: (id: AttendanceRow["id"], perform: Perform) => void;
}

/** The menus that mark whether a pupil was there and, in a programme, whether they took part. */
export function Marks({ data, statuses, lesson, rowSave, name, ...props }: MarksProps & { name: string }) {
  const { onUpdateAttendance, onUpdatePerform } = props;
  const options = data.student_gender === "P" ? [...statuses, "haid" as const] : statuses;
  if (rowSave) return <SavingMenu key={data.id} {...rowSave} row={data} name={name} options={options} />;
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

function SavingMenu({ name, options, ...rowSave }: RowSave & { name: string; options: readonly AttendanceStatus[] }) {
  const [status, choose] = useRowStatus(rowSave);
  return <StatusMenu label={`Status ${name}`} unset="present" value={status} options={options} onPick={choose} />;
}

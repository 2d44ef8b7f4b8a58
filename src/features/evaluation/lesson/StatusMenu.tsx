import { WordMenu } from "../../../components/page/WordMenu";
import { type AttendanceStatus, getAttendanceChoice, getAttendanceColor } from "../../../core/attendance";

interface StatusMenuProps<Status extends AttendanceStatus> {
  /** What is chosen, for screen readers. */
  label: string;
  /** What shows while nothing is noted. */
  unset: Status;
  value?: Status | null;
  options: readonly Status[];
  /** For lists that call a status by a word of their own. */
  wordOf?: (status: Status) => string;
  onPick: (status: Status) => void;
}

/** A status in its colour, which opens the others. */
export function StatusMenu<Status extends AttendanceStatus>({
  label,
  unset,
  value,
  wordOf = getAttendanceChoice,
  ...props
}: StatusMenuProps<Status>) {
  const shown = value || unset;
  const choices = props.options.map((status) => ({
    label: wordOf(status),
    checked: status === value,
    onPress: () => props.onPick(status),
  }));
  return <WordMenu label={label} word={wordOf(shown)} color={getAttendanceColor(shown)} choices={choices} divided />;
}

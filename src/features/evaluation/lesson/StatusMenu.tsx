import { WordMenu } from "../../../components/page/WordMenu";
import { type AttendanceStatus, getAttendanceChoice, getAttendanceColor } from "../../../core/attendance";

interface StatusMenuProps<Status extends AttendanceStatus> {
  /** Tells screen readers what the menu is for. */
  label: string;
  /** The status that shows while the service has none. */
  unset: Status;
  value?: Status | null;
  options: readonly Status[];
  /** For lists that call a status by a word of their own. */
  wordOf?: (status: Status) => string;
  onPick: (status: Status) => void;
}

/** Shows a status in its colour. A tap opens a menu to choose another one. */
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

import { Icons } from "../../../components/look/Icons";
import { MenuButton } from "../../../components/page/MenuButton";
import { type AttendanceStatus, getAttendanceChoice, getAttendanceColor } from "../../../core/attendance";
import { Box, inks, Text } from "../../../core/theme";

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
  const color = getAttendanceColor(shown);
  const choices = props.options.map((status) => ({
    label: wordOf(status),
    checked: status === value,
    onPress: () => props.onPick(status),
  }));
  return (
    <MenuButton label={`${label}: ${wordOf(shown)}`} choices={choices}>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="xs"
        minWidth={96}
        minHeight={32}
        paddingHorizontal="s"
        borderRadius="s"
        borderWidth={1}
        borderColor={color}
      >
        <Text variant="smallbold" color={color}>
          {wordOf(shown)}
        </Text>
        <Icons.Feather name="chevron-down" size={16} color={inks[color]} />
      </Box>
    </MenuButton>
  );
}

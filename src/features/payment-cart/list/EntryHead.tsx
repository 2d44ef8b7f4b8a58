import type { ReactNode } from "react";
import { MenuButton } from "../../../components/page/MenuButton";
import { Box, Text } from "../../../core/theme";
import { withDashes } from "../../../helpers/text";
import type { CartEntry } from "../records";

/** The pupil whose bills an entry holds. */
export const Student = ({ entry }: { entry: CartEntry }) => (
  <Box flex={1}>
    <Text variant="subtitle_1">{entry.name}</Text>
    <Text variant="caption">{withDashes`${entry.school_name} | ${entry.student_nis}`}</Text>
  </Box>
);

/** The first row of an entry, with the menu that removes it. */
export const EntryHead = ({ children, onRemove }: { children: ReactNode; onRemove: () => void }) => (
  <Box flexDirection="row" alignItems="center" gap="m" padding="m">
    {children}
    <MenuButton choices={[{ label: "Hapus", icon: "trash-2", color: "danger", onPress: onRemove }]} />
  </Box>
);

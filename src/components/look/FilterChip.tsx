import { StyleSheet } from "react-native";
import { Box, inks, Text } from "../../core/theme";
import { type IconName, Icons } from "./Icons";
import { Tap } from "./Tap";

interface FilterChipProps {
  label: string;
  onPress: () => void;
  isActive?: boolean;
  /** A tap switches the filter on or off. By default it opens the choices. */
  toggles?: boolean;
  /** Called when the user taps the icon. */
  onDelete: () => void;
  /** What the icon does, for screen readers. */
  deleteLabel?: string;
  /** The icon while the filter isn't active. */
  iconName?: IconName<"Ionicons">;
}

/** The pill of a filter above a list. */
export default function FilterChip({ label, onPress, isActive = false, toggles, onDelete, ...props }: FilterChipProps) {
  const { deleteLabel = `Hapus ${label}`, iconName = "chevron-down" } = props;
  const ink = isActive ? "primary" : "greyDark";
  return (
    <Box style={styles.pill} backgroundColor="white" borderColor={ink} paddingHorizontal="m" gap="s">
      <Tap onPress={onPress} {...(toggles && { role: "checkbox", "aria-checked": isActive })} hitSlop={styles.reach}>
        <Text variant="button" color={ink}>
          {label}
        </Text>
      </Tap>
      <Icons.Ionicons
        name={isActive ? "close-circle" : iconName}
        size={18}
        color={inks[ink]}
        onPress={onDelete}
        label={deleteLabel}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: "row", alignItems: "center", minHeight: 30, borderRadius: 30, borderWidth: 1 },
  reach: { top: 12, bottom: 12, left: 16 },
});

import { StyleSheet } from "react-native";
import { Icons } from "../../../components/look/Icons";
import { StatusCard } from "../../../components/look/StatusCard";
import { Tap } from "../../../components/look/Tap";
import { Box, type Color, inks, Text } from "../../../core/theme";
import type { PlaceDecision } from "./records";
import { remarksOf } from "./remarks";

interface PlaceCardProps {
  name: string;
  chosen: boolean;
  color: Color;
  onPress: () => void;
}

/** A place that the user can choose. */
export const PlaceCard = ({ name, chosen, color, onPress }: PlaceCardProps) => {
  const ink = chosen ? color : "greyDark";
  return (
    <Tap role="checkbox" aria-checked={chosen} onPress={onPress} style={[styles.card, { borderColor: inks[ink] }]}>
      <Name name={name} color={ink} chosen={chosen} />
    </Tap>
  );
};

const Name = ({ name, color, chosen }: Pick<PlaceCardProps, "name" | "color" | "chosen">) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <Text variant="bold" color={color} flex={1}>
      {name}
    </Text>
    {chosen && <Icons.Feather name="check" size={18} color={inks[color]} />}
  </Box>
);

const colors = { waiting: "warning", approved: "success", rejected: "danger" } as const;

/** A place for which the user has applied, with the administrators' decision. */
export const DecidedCard = ({ role, name, entry }: { role: string; name: string; entry: PlaceDecision }) => {
  const color = colors[entry.decision ?? "approved"];
  return (
    <Box style={[styles.card, { borderColor: inks[color] }]} gap="s">
      <Name name={name} color={color} chosen />
      <StatusCard {...remarksOf(role, name, entry)} />
    </Box>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: 48,
    justifyContent: "center",
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: "white",
  },
});

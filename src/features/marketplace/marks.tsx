/** Small signs beside a product, which several screens share. */
import { StyleSheet } from "react-native";
import { Badge } from "../../components/look/Badge";
import { type IconName, Icons } from "../../components/look/Icons";
import { Box, inkFor, inks, Text } from "../../core/theme";

/** Always shows the same rating, since products have none of their own yet. */
export const Rating = () => (
  <Box flexDirection="row" alignItems="center" gap="xs" padding="xs" backgroundColor="warning" borderRadius="xs">
    <Icons.Ionicons name="star" size={12} color={inkFor("warning")} />
    <Text variant="smallbold" color={inkFor("warning")}>
      4.8
    </Text>
  </Box>
);

export const DiscountLabel = ({ text }: { text?: string }) =>
  text ? <Badge text={text} fill="primary" borderRadius="xs" paddingVertical="xs" alignSelf="flex-start" /> : null;

/** The price before a discount, struck through. */
export const StruckPrice = ({ price }: { price?: string }) =>
  price ? (
    <Text variant="caption" color="greyDark" style={{ textDecorationLine: "line-through" }}>
      {price}
    </Text>
  ) : null;

/** Looks like a button, but does nothing yet. */
export const SquareSign = ({ icon }: { icon: IconName<"Feather"> }) => (
  <Box style={styles.square} borderColor="primary" borderRadius="s">
    <Icons.Feather name={icon} size={20} color={inks.primary} />
  </Box>
);

const styles = StyleSheet.create({
  square: { width: 48, minHeight: 48, borderWidth: 1, alignItems: "center", justifyContent: "center" },
});

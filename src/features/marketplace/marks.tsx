/** Small marks that a product wears wherever it shows. */
import { StyleSheet } from "react-native";
import { Badge } from "../../components/look/Badge";
import { type IconName, Icons } from "../../components/look/Icons";
import { Box, inkFor, inks, Text } from "../../core/theme";

/** No product has a rating of its own yet. */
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

/** What it cost before. */
export const StruckPrice = ({ price }: { price?: string }) =>
  price ? (
    <Text variant="caption" color="greyDark" style={{ textDecorationLine: "line-through" }}>
      {price}
    </Text>
  ) : null;

/** Looks like a button; what it would do isn't there yet. */
export const SquareSign = ({ icon }: { icon: IconName<"Feather"> }) => (
  <Box style={styles.square} borderColor="primary" borderRadius="s">
    <Icons.Feather name={icon} size={20} color={inks.primary} />
  </Box>
);

const styles = StyleSheet.create({
  square: { width: 48, minHeight: 48, borderWidth: 1, alignItems: "center", justifyContent: "center" },
});

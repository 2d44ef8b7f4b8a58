import { StyleSheet } from "react-native";
import { Icons } from "../../../components/look/Icons";
import { Picture } from "../../../components/look/Picture";
import { raised } from "../../../components/look/raised";
import { Tap } from "../../../components/look/Tap";
import { navigate } from "../../../core/navigation";
import { Box, inks, Text } from "../../../core/theme";
import { DiscountLabel, Rating, StruckPrice } from "../marks";
import { priceTag } from "../prices";
import type { MarketProduct } from "../records";

/** The catalogue doesn't say yet who sells a product, so each card names one of these two merchants. */
const merchants = [
  { name: "Ridi Dizivu", icon: "verified", color: inks.infoDark },
  { name: "Al-ZamrudinMart", icon: "place", color: inks.primary },
] as const;

/** A product in a list. The card is as wide as the box around it. */
export function CardProduk({ data }: { data: MarketProduct }) {
  const { price, label, struck } = priceTag(data, "card");
  const merchant = merchants[data.id % 2 ? 1 : 0];
  return (
    <Tap onPress={() => navigate("DetItemPenjualan", { data })} style={styles.card}>
      <Box>
        <Picture source={data.image_file} label="" style={styles.picture} />
        <Box style={styles.label}>
          <DiscountLabel text={label} />
        </Box>
        <Box style={styles.rating}>
          <Rating />
        </Box>
      </Box>
      <Box padding="s" gap="xs">
        <Text variant="body_2" numberOfLines={2}>
          {data.name}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Icons.MaterialIcons name={merchant.icon} size={14} color={merchant.color} />
          <Text variant="caption" color="greyText" flexShrink={1}>
            {merchant.name}
          </Text>
        </Box>
        <Text variant="bold">{price}</Text>
        <StruckPrice price={struck} />
      </Box>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 8, backgroundColor: "white", overflow: "hidden", ...raised(2) },
  picture: { width: "100%", aspectRatio: 0.88 },
  label: { position: "absolute", top: 0, left: 0 },
  rating: { position: "absolute", bottom: 8, right: 8 },
});

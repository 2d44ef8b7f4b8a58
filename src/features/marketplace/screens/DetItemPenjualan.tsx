/*
 * Shows one product with its pictures, price and a quantity. The product arrives whole in the
 * route's parameters, so nothing is loaded here. `priceTag` turns it into the texts for price,
 * discount and struck price. The heart and the quantity are state of this screen alone: they
 * aren't read from the product or the cart and start afresh each time the screen is mounted.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Carousel } from "../../../components/look/Carousel";
import { Divider } from "../../../components/look/Divider";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { Picture } from "../../../components/look/Picture";
import { raised } from "../../../components/look/raised";
import { BackButton } from "../../../components/page/BackButton";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { useColumn } from "../../../core/screen";
import { Box, inks, Text } from "../../../core/theme";
import { DiscountLabel, Rating, SquareSign, StruckPrice } from "../marks";
import { priceTag } from "../prices";
import type { MarketProduct } from "../records";
import { Stepper } from "../Stepper";

/** One product, from the catalogue or from the cart. */
export default function DetItemPenjualan({ route }: ScreenProps<{ data: Omit<MarketProduct, "image_file"> }>) {
  // The type leaves out `image_file` because a line of the cart has a `thumbnail` instead. Only
  // what both kinds share may be used here, such as `images`, which feeds the carousel.
  const { data } = route.params;
  const [liked, setLiked] = useState(false);
  // Never falls below 1: minus at 1 gives max(1, 0) = 1. No upper limit applies, since a product
  // from the catalogue has no `qty_available`. Both buttons compute from the latest state, so
  // quick taps add up.
  const [quantity, setQuantity] = useState(1);
  // The container's content may reach under the status bar, so the back button is placed 8 points
  // below this inset.
  const { top } = useSafeAreaInsets();
  const { height } = useColumn();
  // For "detail", only the online amount counts. The pot, with 25 percent, gets the label "Diskon
  // 25%", the price of 150,000 and 200,000 struck through. With an amount of 0 or none, label and
  // struck price are undefined.
  const { price, label, struck } = priceTag(data, "detail");
  // The back button and the bar with the buy button stand outside the scroll view, so they stay in
  // place while the product scrolls. The back button must also come after the scroll view, because
  // later siblings are drawn on top.
  return (
    <Container>
      <ScrollView>
        <Box>
          <Carousel
            loops={false}
            height={height / 2}
            data={data.images}
            itemKey="image"
            renderItem={({ image }) => <Picture source={image} label={data.name} style={styles.fill} />}
          />
          <Box style={styles.rating}>
            <Rating />
          </Box>
        </Box>
        <Box padding="m" gap="s">
          <Box flexDirection="row" alignItems="center" gap="m">
            <Text variant="title_1" numberOfLines={2} flex={1}>
              {data.name}
            </Text>
            <Icons.Ionicons
              name="heart"
              size={28}
              color={liked ? inks.danger : inks.grey}
              label={liked ? "Hapus dari favorit" : "Jadikan favorit"}
              onPress={() => setLiked(!liked)}
            />
          </Box>
          <DiscountLabel text={label} />
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="s">
            <Text variant="title_1">{price}</Text>
            <StruckPrice price={struck} />
          </Box>
          <Text variant="body_2">{data.description}</Text>
          <Divider marginVertical="s" />
          <Box alignItems="center">
            <Stepper
              name={data.name}
              quantity={quantity}
              onMinus={() => setQuantity((now) => Math.max(1, now - 1))}
              onPlus={() => setQuantity((now) => now + 1)}
            />
          </Box>
        </Box>
      </ScrollView>
      <Box style={[styles.back, { top: top + 8 }]}>
        <BackButton />
      </Box>
      <Box flexDirection="row" gap="s" padding="m" backgroundColor="white" style={raised(4)}>
        <SquareSign icon="shopping-cart" />
        <MainButton label="Beli Barang" containerStyle={{ flex: 1 }} />
      </Box>
    </Container>
  );
}

/**
 * `rating` and `back` are taken out of the layout and lie over the pictures. `back` has no `top`
 * here, because the inset is known only while rendering.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  rating: { position: "absolute", right: 16, bottom: 16 },
  back: { position: "absolute", left: 16, borderRadius: 8, backgroundColor: "white" },
});

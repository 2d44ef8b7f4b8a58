/*
 * Lists the favourite products, each with its price and ways onward. The photo and the name open
 * the product's own screen, and the buy button opens the cart. The list is fixed sample content,
 * so the screen holds no state.
 */
import { ScrollView, StyleSheet } from "react-native";
import { MainButton } from "../../../components/look/MainButton";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { Container } from "../../../components/page/Container";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { Rating, SquareSign, StruckPrice } from "../marks";
import { priceTag } from "../prices";
import type { MarketProduct } from "../records";
import { favouriteProducts } from "../sample";

/** The user's favourite products. */
export default function Favorit() {
  return (
    <Container>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ padding: 16, gap: 24 }}>
        {favouriteProducts.map((product) => (
          <FavoritItem key={product.id} data={product} />
        ))}
      </ScrollView>
    </Container>
  );
}

/**
 * The bag shows 150,000 with 300,000 struck through. `priceTag` gives no discount label for
 * "favourite", so only these two prices are read from it.
 */
function FavoritItem({ data }: { data: MarketProduct }) {
  const { price, struck } = priceTag(data, "favourite");
  // Passes the whole product, because the product's screen shows what it is given and doesn't look
  // anything up by id. Photo and name share this function, so they can't lead to different places.
  const open = () => navigate("DetItemPenjualan", { data });
  return (
    <Box gap="s">
      <Box flexDirection="row" flexWrap="wrap" gap="m">
        <Tap onPress={open} label={`Foto ${data.name}`}>
          <Picture source={data.image_file} label="" style={styles.picture} />
        </Tap>
        <Box flex={1} minWidth={96}>
          <Tap onPress={open}>
            <Text variant="bold" numberOfLines={2}>
              {data.name}
            </Text>
          </Tap>
          <StruckPrice price={struck} />
          <Text variant="bigbold">{price}</Text>
        </Box>
        <Box>
          <Rating />
        </Box>
      </Box>
      <Box flexDirection="row" gap="s">
        <SquareSign icon="trash-2" />
        <MainButton label="Beli Sekarang" containerStyle={{ flex: 1 }} onPress={() => navigate("Cart")} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ picture: { width: 96, height: 96, borderRadius: 8 } });

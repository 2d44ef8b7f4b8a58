import { ScrollView, StatusBar, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import SearchInput from "../../../components/form/SearchInput";
import { Carousel } from "../../../components/look/Carousel";
import { Icons } from "../../../components/look/Icons";
import { Picture } from "../../../components/look/Picture";
import { Container } from "../../../components/page/Container";
import { useSignsOn } from "../../../components/page/useSignsOn";
import { navigate } from "../../../core/navigation";
import { useColumn } from "../../../core/screen";
import { Box, inkFor, Text } from "../../../core/theme";
import { CategoryTiles } from "../catalogue/CategoryTiles";
import { DiscountItem, GroupTitle, ProductGrid, ReqItem } from "../catalogue/ProductGroups";
import { discountedProducts, latestProducts, marketBanners, marketCategories, recommendedProducts } from "../sample";

/** The shop's first screen. */
export default function Penjualan() {
  const { width } = useColumn();
  return (
    <Container safeAreaEdges={[]}>
      <Head />
      <Box style={styles.search}>
        <SearchInput placeholder="Cari Produk..." />
      </Box>
      <ScrollView showsVerticalScrollIndicator={false}>
        <CategoryTiles items={marketCategories} columns={4} onOpen={(data) => navigate("MerchantCategory", { data })} />
        <Box marginHorizontal="m">
          <Carousel
            autoplay
            dots={false}
            height={width / 2 - 32}
            data={marketBanners}
            itemKey="image"
            renderItem={({ image }) => <Picture source={image} label="" style={styles.banner} />}
          />
        </Box>
        <ReqItem data={recommendedProducts} />
        <DiscountItem title="Yang Lagi Diskon" data={discountedProducts} />
        <GroupTitle title="Jualan Terbaru" />
        <ProductGrid data={latestProducts} />
      </ScrollView>
    </Container>
  );
}

const ink = inkFor("primary");

function Head() {
  const { top } = useSafeAreaInsets();
  useSignsOn("primary");
  return (
    <Box
      backgroundColor="primary"
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="m"
      style={{ paddingTop: top + 16, paddingBottom: 40 }}
    >
      <StatusBar translucent />
      <Box flex={1}>
        <Text variant="placeholder" color={ink}>
          Cabang Mart Terdekat
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text variant="bigbold" color={ink} flexShrink={1}>
            Al-ZamrudinMart Velantri
          </Text>
          <Icons.Feather name="chevron-down" size={20} color={ink} />
        </Box>
      </Box>
      <Box flexDirection="row" gap="m" marginLeft="m">
        <Icons.Feather name="mail" size={22} color={ink} />
        <Icons.Feather name="heart" size={22} color={ink} label="Favorit" onPress={() => navigate("Favorit")} />
        <Icons.Feather name="shopping-cart" size={22} color={ink} label="Keranjang" onPress={() => navigate("Cart")} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  search: { marginTop: -24, marginBottom: 8, marginHorizontal: 16 },
  banner: { flex: 1, borderRadius: 8 },
});

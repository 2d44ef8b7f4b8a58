/*
 * Shows a shop's page: a search field that stays at the top, then a scrolling part with banners,
 * the shop's card and one row of products for each section. The sections come from the sample
 * content and are the same whichever way the screen is opened, as it takes no parameters. The flat
 * list of their products goes to `useStoredCartLines`, whose `load` runs again when the user pulls
 * the page down.
 */
import { ScrollView, StyleSheet } from "react-native";
import SearchInput from "../../../components/form/SearchInput";
import { Carousel } from "../../../components/look/Carousel";
import { Icons } from "../../../components/look/Icons";
import { Picture } from "../../../components/look/Picture";
import { raised } from "../../../components/look/raised";
import { BackButton } from "../../../components/page/BackButton";
import { Container } from "../../../components/page/Container";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { useColumn } from "../../../core/screen";
import { Box, inks, Text } from "../../../core/theme";
import { ProductRow } from "../catalogue/ProductGroups";
import { images } from "../images";
import { merchantSections } from "../sample";
import { useStoredCartLines } from "../storedLines";

/**
 * The carousel needs one item for each slide, but `renderItem` ignores them, so both slides show
 * the same picture. The ids only tell the items apart.
 */
const slides = [1, 2].map((id) => ({ id }));
/**
 * Joins the sections into one list in the order shown: gold first, then baby clothes, sambal and
 * batik, then vegetables, novel and shoes. Made once outside the component, so the hook receives
 * the same array at each render and not a new one.
 */
const products = merchantSections.flatMap(({ data }) => data);

/** One merchant with its products. */
export default function DetMerchant() {
  // The banner's height follows from the column's width: 360 gives 360 × 2 / 3 − 32 = 208.
  const { width } = useColumn();
  // Only `load` is taken from the hook. The control's `refreshing` is fixed at false, so the
  // spinner doesn't stay for as long as `load` takes.
  const { load } = useStoredCartLines(products);
  return (
    <Container safeAreaEdges={["top", "bottom"]}>
      <Box flexDirection="row" alignItems="center" paddingRight="m" paddingVertical="s">
        <BackButton />
        <Box flex={1}>
          <SearchInput placeholder="Cari Produk..." />
        </Box>
      </Box>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
      >
        <Box marginHorizontal="m">
          <Carousel
            autoplay
            dots={false}
            height={(width * 2) / 3 - 32}
            data={slides}
            renderItem={() => <Picture source={images.shop_front} label="" style={styles.banner} />}
          />
        </Box>
        <Box style={styles.card}>
          <Picture source={images.shop} label="" style={styles.picture} />
          <Box flex={1} gap="xs">
            <Text variant="bigbold" numberOfLines={2}>
              Al-ZamrudinMart
            </Text>
            <Box flexDirection="row" alignItems="center" gap="xs">
              <Icons.Ionicons name="location" size={16} color={inks.danger} />
              <Text variant="caption" color="greyText" numberOfLines={2} flex={1}>
                Kota Velantri, Jawa Tengah
              </Text>
            </Box>
          </Box>
          <Icons.Feather name="more-vertical" size={20} color={inks.greyText} />
        </Box>
        {merchantSections.map(({ name, data }, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: sections may share a name
          <ProductRow key={at} title={name} data={data} />
        ))}
      </ScrollView>
    </Container>
  );
}

/**
 * `raised(2)` is spread last in `card`, so its styles win where they name the same property. The
 * picture's radius is half its side, 28 of 56, which makes it round.
 */
const styles = StyleSheet.create({
  banner: { flex: 1, borderRadius: 8 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    margin: 16,
    marginBottom: 0,
    padding: 16,
    borderRadius: 8,
    backgroundColor: "white",
    ...raised(2),
  },
  picture: { width: 56, height: 56, borderRadius: 28 },
});

import { ScrollView } from "react-native";
import SearchInput from "../../../components/form/SearchInput";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { Box } from "../../../core/theme";
import { CategoryTiles } from "../catalogue/CategoryTiles";
import { DiscountItem, GroupTitle, ProductGrid } from "../catalogue/ProductGroups";
import type { MarketCategory } from "../records";
import { newestProducts, reducedProducts } from "../sample";

/** A category with its sub-categories. */
export default function MerchantCategory({ route }: ScreenProps<{ data: MarketCategory }>) {
  const { data } = route.params;
  return (
    <Container>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box margin="m" marginBottom="s">
          <SearchInput placeholder="Cari Produk..." />
        </Box>
        <CategoryTiles
          items={data.sub}
          columns={3}
          rows={2}
          onOpen={(dataS) => navigate("MerchantSubCategory", { dataC: data, dataS })}
        />
        <DiscountItem title={`Diskon ${data.name}`} data={reducedProducts} />
        <GroupTitle title="Jualan Terbaru" />
        <ProductGrid data={newestProducts} />
      </ScrollView>
    </Container>
  );
}

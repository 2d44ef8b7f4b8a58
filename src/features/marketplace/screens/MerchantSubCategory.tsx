import { ScrollView } from "react-native";
import SearchInput from "../../../components/form/SearchInput";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Box } from "../../../core/theme";
import { ProductGrid } from "../catalogue/ProductGroups";
import type { MarketCategory, SubCategory } from "../records";
import { newestProducts } from "../sample";

/** The products of a sub-category. The header shows the names of the category and the sub-category. */
export default function MerchantSubCategory(_: ScreenProps<{ dataC: MarketCategory; dataS: SubCategory }>) {
  return (
    <Container>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 128 }}>
        <Box margin="m" marginBottom="s">
          <SearchInput placeholder="Cari Produk..." />
        </Box>
        <ProductGrid data={newestProducts} />
      </ScrollView>
    </Container>
  );
}

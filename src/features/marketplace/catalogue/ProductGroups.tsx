import { ScrollView } from "react-native";
import { raised } from "../../../components/look/raised";
import { useColumn } from "../../../core/screen";
import { Box, Text } from "../../../core/theme";
import type { MarketProduct } from "../records";
import { CardProduk } from "./CardProduk";

interface GroupProps {
  title: string;
  data: MarketProduct[];
}

export const GroupTitle = ({ title }: { title: string }) => (
  <Text variant="bigbold" accessibilityRole="header" marginHorizontal="m" marginTop="m">
    {title}
  </Text>
);

/** Products in one row, which scrolls sideways. */
export function ProductRow({ title, data }: GroupProps) {
  const { width } = useColumn();
  return (
    <Box>
      <GroupTitle title={title} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 16, padding: 16, paddingTop: 8 }}
      >
        {data.map((product, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: ids may repeat, and the products never change places
          <Box key={at} width={width / 2 - 24}>
            <CardProduk data={product} />
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}

export const DiscountItem = (group: GroupProps) => (
  <Box backgroundColor="white" style={raised(3)}>
    <ProductRow {...group} />
  </Box>
);

export const ReqItem = ({ data }: Pick<GroupProps, "data">) => (
  <ProductRow title="Rekomendasi untuk Anda" data={data} />
);

/** Products in two columns. */
export const ProductGrid = ({ data }: Pick<GroupProps, "data">) => (
  <Box flexDirection="row" flexWrap="wrap" padding="s">
    {data.map((product, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: ids may repeat, and the products never change places
      <Box key={at} width="50%" padding="s">
        <CardProduk data={product} />
      </Box>
    ))}
  </Box>
);

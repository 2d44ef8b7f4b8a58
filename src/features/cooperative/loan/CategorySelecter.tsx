import SelecterV2 from "../../../components/form/SelecterV2";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { capitalizeEveryWord } from "../../../helpers/text";
import type { ProductCategory } from "./records";
import { productCategories } from "./requests";

interface CategorySelecterProps {
  selected?: ProductCategory;
  setSelected: (category: ProductCategory) => void;
}

/** What kind of goods is bought. */
export function CategorySelecter({ selected, setSelected }: CategorySelecterProps) {
  const { data = [], isFetching, refetch } = useList({ ...productCategories(), loginedOnly: true });
  const choices = data.map(({ id, name }) => ({ id, name: capitalizeEveryWord(name) }));
  return (
    <Box gap="s">
      <Text variant="bold">Kategori</Text>
      <SelecterV2
        type="single"
        data={choices}
        selected={choices.filter(({ id }) => id === selected?.id)}
        buttonTitle={selected?.name || "Pilih Kategori"}
        modalTitle="Kategori"
        showSearch
        refreshing={isFetching}
        onRefresh={() => void refetch()}
        onSave={([choice]) => {
          const category = data.find(({ id }) => id === choice?.id);
          if (category) setSelected(category);
        }}
      />
    </Box>
  );
}

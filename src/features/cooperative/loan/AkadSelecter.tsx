import SelecterV2 from "../../../components/form/SelecterV2";
import { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { capitalizeEveryWord } from "../../../helpers/text";
import type { LoanProduct } from "./records";
import { loanSettings } from "./requests";

interface AkadSelecterProps {
  selected?: LoanProduct;
  setSelected: (product: LoanProduct) => void;
}

/** The contract of a loan. */
export function AkadSelecter({ selected, setSelected }: AkadSelecterProps) {
  const { data, isFetching, refetch } = useQuery({ ...loanSettings(), loginedOnly: true });
  const products = data?.products ?? [];
  const choices = products.map(({ id, code }) => ({ id, name: capitalizeEveryWord(code) }));
  return (
    <Box gap="s">
      <Text variant="bold">Akad Pinjaman</Text>
      <SelecterV2
        type="single"
        data={choices}
        selected={choices.filter(({ id }) => id === selected?.id)}
        buttonTitle={capitalizeEveryWord(selected?.code) || "Pilih Akad"}
        modalTitle="Akad Pinjaman"
        showSearch
        refreshing={isFetching}
        onRefresh={() => void refetch()}
        onSave={([choice]) => {
          const product = products.find(({ id }) => id === choice?.id);
          if (product) setSelected(product);
        }}
      />
    </Box>
  );
}

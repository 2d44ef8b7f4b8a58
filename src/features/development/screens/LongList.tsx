import { FlatList } from "../../../components/list/FlatList";
import { Box, Text } from "../../../core/theme";
import { toMoney } from "../../../helpers/money";

const rows = Array.from({ length: 5000 }, (_, id) => ({
  id,
  name: `Santri ${id + 1}`,
  balance: (id * 7919) % 900_000,
}));

/** A list as long as the longest one that the services send, for measuring how smoothly it scrolls. */
export default function LongList() {
  return (
    <FlatList
      data={rows}
      renderItem={({ item }) => (
        <Box flexDirection="row" alignItems="center" padding="m" backgroundColor="white">
          <Box width={40} height={40} borderRadius="l" backgroundColor="primaryLightest" marginRight="m" />
          <Box flex={1}>
            <Text variant="subtitle_2">{item.name}</Text>
            <Text variant="caption" color="greyDark">
              {toMoney(item.balance)}
            </Text>
          </Box>
        </Box>
      )}
    />
  );
}

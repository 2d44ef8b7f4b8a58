import { MainButton } from "../../../components/look/MainButton";
import { Loaded } from "../../../components/page/Loaded";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { formatRp } from "../../../helpers/money";
import { dueBills } from "./requests";
import { sumOf } from "./schedule";

/** The number and the sum of the bills that are due, and a button to pay them. Shows nothing if none is due. */
export function DueBills({ onPay }: { onPay: () => void }) {
  const read = useList({ ...dueBills(), loginedOnly: true });
  return (
    <Loaded read={read}>
      {(bills) =>
        bills.length > 0 && (
          <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="m">
            <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="m">
              {[`${bills.length} Tagihan`, formatRp(sumOf(bills)), formatDateTime(new Date(), "MMM YYYY")].map(
                (text) => (
                  <Text key={text} variant="bold">
                    {text}
                  </Text>
                ),
              )}
            </Box>
            <MainButton label="Bayar Tagihan" bgColor="orange" onPress={onPay} />
          </Box>
        )
      }
    </Loaded>
  );
}

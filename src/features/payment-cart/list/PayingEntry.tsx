import { Button } from "../../../components/look/Button";
import { Divider } from "../../../components/look/Divider";
import { Box, Text } from "../../../core/theme";
import { formatRp } from "../../../helpers/money";
import { getPaymentRemark } from "../../wallet";
import { entryBill, linesOf } from "../lines";
import type { CartEntry } from "../records";
import { EntryHead, Student } from "./EntryHead";
import { openPayment } from "./ways";

/** An entry whose way to pay is chosen, and which waits for its payment. It can only be removed as a whole. */
export const PayingEntry = ({ entry, onRemove }: { entry: CartEntry; onRemove: () => void }) => (
  <>
    <EntryHead onRemove={onRemove}>
      <Box flex={1}>
        <Text variant="overline">Metode Pembayaran</Text>
        <Text variant="bold">{getPaymentRemark(entry.channel_type ?? "")}</Text>
      </Box>
      <Box>
        <Text variant="overline">Jumlah Tagihan</Text>
        <Text variant="bold" color="orange">{`${linesOf(entry).length} Item`}</Text>
      </Box>
    </EntryHead>
    <Divider />
    <Box padding="m" paddingBottom="s">
      <Student entry={entry} />
    </Box>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="m" padding="m" paddingTop="s">
      <Box>
        <Text variant="overline">Total Pembayaran</Text>
        <Text variant="bigbold">{formatRp(entryBill(entry).total)}</Text>
      </Box>
      <Button label="Lihat Cara Bayar" secondary height={30} onPress={() => openPayment(entry)} />
    </Box>
  </>
);

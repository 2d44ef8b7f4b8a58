import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { Rows } from "../../../components/list/Rows";
import { Spacing } from "../../../components/look/Spacing";
import { StatusCard } from "../../../components/look/StatusCard";
import { Container } from "../../../components/page/Container";
import { Failed } from "../../../components/page/Failed";
import { stay } from "../../../components/page/Loading";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import { refresh } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { MONEY_READS } from "../../wallet";
import { OpenEntry } from "../list/OpenEntry";
import { PayingEntry } from "../list/PayingEntry";
import type { CartEntry } from "../records";
import { usePaymentCart } from "../usePaymentCart";
import { useRemoval, withoutEntry, withoutLine } from "../useRemoval";

/** What is saved for each student, to be looked over and paid. */
export default function PaymentCartScreen() {
  const { paymentCart, isFetching, failed, onRefresh } = usePaymentCart();
  const [remove, removing] = useRemoval();
  // Outside the application an entry may have been paid.
  useFocusEffect(useCallback(() => refresh("payment_cart"), []));
  const waiting = paymentCart.flatMap(({ channel_type, trx_code }) => (channel_type ? trx_code : [])).join();
  const known = useRef(waiting);
  useEffect(() => {
    // Then the bills aren't owed any more that another screen still shows.
    if (known.current !== waiting) refresh("inquiry", "bills", "paid", ...MONEY_READS);
    known.current = waiting;
  }, [waiting]);
  const removeEntry = (entry: CartEntry) => {
    if (entry.trx_code) remove(withoutEntry(entry));
  };
  return (
    <Container loading={removing} onBack={stay}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={isFetching} onRefresh={onRefresh} />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: 72 }}
      >
        <Box padding="m">
          <StatusCard
            type="warning"
            message={
              "Cek ulang seluruh tagihan anda sebelum melanjutkan ke pembayaran \n\nGeser tagihan untuk menghapus tagihan"
            }
          />
        </Box>
        {failed && !isFetching && <Failed onRetry={onRefresh} />}
        <Rows of={paymentCart}>
          {(entry) => (
            <>
              {entry.channel_type ? (
                <PayingEntry entry={entry} onRemove={() => removeEntry(entry)} />
              ) : (
                <OpenEntry
                  entry={entry}
                  onRemove={() => removeEntry(entry)}
                  onRemoveLine={(line, close) => remove(withoutLine(entry, line), close)}
                />
              )}
              <Spacing />
            </>
          )}
        </Rows>
      </ScrollView>
    </Container>
  );
}

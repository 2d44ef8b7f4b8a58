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

/** The cart: here the guardian checks, removes and pays what is saved for each pupil. */
export default function PaymentCartScreen() {
  const { paymentCart, isFetching, failure, onRefresh } = usePaymentCart();
  const [remove, removing] = useRemoval();
  // An entry may have been paid outside the application, such as at a bank.
  useFocusEffect(useCallback(() => refresh("payment_cart"), []));
  const waiting = paymentCart.flatMap(({ channel_type, trx_code }) => (channel_type ? trx_code : [])).join();
  const known = useRef(waiting);
  useEffect(() => {
    // An entry that waited for its payment may be gone because it was paid. Other screens may still show its bills as
    // unpaid.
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
        {failure && !isFetching && <Failed onRetry={onRefresh} error={failure} />}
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

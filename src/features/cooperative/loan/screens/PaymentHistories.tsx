import { PagedList } from "../../../../components/list/PagedList";
import { Divider } from "../../../../components/look/Divider";
import { Container } from "../../../../components/page/Container";
import type { ScreenProps } from "../../../../components/page/routes";
import { Text } from "../../../../core/theme";
import { formatDateTime } from "../../../../helpers/dates";
import { withDashes } from "../../../../helpers/text";
import { BillRow } from "../BillRow";
import type { LoanRepayment } from "../records";
import { billHistory } from "../requests";

const methodOf = ({ payment_method, payment_bank }: LoanRepayment) =>
  payment_method === "va"
    ? withDashes`Virtual Account ${payment_bank?.toUpperCase()}`
    : (payment_method?.toUpperCase() ?? "-");

/** The member's bills, and how each was paid. */
export default function PaymentHistories({ route }: ScreenProps<{ member_id: number; trx_code?: string }>) {
  const { member_id, trx_code } = route.params;
  return (
    <Container>
      <PagedList
        query={{ ...billHistory(member_id, trx_code), enabled: !!member_id }}
        ItemSeparatorComponent={Divider}
        renderItem={({ item }) => (
          <BillRow bill={item}>
            {!!item.payment_date && (
              <Text variant="caption">
                {`Telah di bayar menggunakan ${methodOf(item)}\npada ${formatDateTime(item.payment_date, "dddd, DD MMM YYYY HH:mm")}`}
              </Text>
            )}
          </BillRow>
        )}
      />
    </Container>
  );
}

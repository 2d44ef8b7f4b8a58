import { useState } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { refresh, useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { moneyOrDash, rupiah, toMoney } from "../../../helpers/money";
import type { StudentAccount } from "../../students";
import { onUnknownPayment } from "../../wallet";
import { MoneyForm } from "../money/MoneyForm";
import { withdrawal } from "../money/movements";
import { cardBalance, withdrawalFee } from "../requests";
// After a withdrawal without an answer, this page shows whether the money has moved. It comes with the form, since a new
// release may have removed it from a website's host by then.
import "./CardMutations";

/** Moves money from a pupil's card to the guardian's savings. */
export default function Withdraw({ route, navigation }: ScreenProps<{ santri: StudentAccount }>) {
  const { santri } = route.params;
  const [amount, setAmount] = useState("");
  const card = useQuery({ ...cardBalance(santri), loginedOnly: true, showError: false });
  const fee = useQuery({ ...withdrawalFee(), showError: false });

  const left = fee.data?.fee == null ? undefined : rupiah(amount) - rupiah(fee.data.fee);
  const missing = [card, fee].some(({ error, data }) => error && !data);
  const showMovements = () => navigation.navigate("Mutasi Santri", { student_id: santri.account_student });
  return (
    <MoneyForm
      movement={withdrawal}
      {...{ santri, amount, setAmount }}
      lines={[
        `Saldo santri: ${moneyOrDash(card.data?.balance)}`,
        withdrawal.hint,
        `Biaya penarikan: ${moneyOrDash(fee.data?.fee)}`,
      ]}
      onRetry={missing ? () => refresh("student_balance", "fee") : undefined}
      onUnknown={() => onUnknownPayment(showMovements)}
    >
      <Box>
        <Text variant="bold">Total Penarikan</Text>
        <Text variant="hero" lineHeight={32}>
          {amount ? moneyOrDash(left) : toMoney(0)}
        </Text>
      </Box>
    </MoneyForm>
  );
}

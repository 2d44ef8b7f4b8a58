import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Container } from "../../../components/page/Container";
import { FeatureTitle } from "../../../components/page/FeatureTitle";
import { showToast } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { refresh, useList } from "../../../core/queries";
import { Request } from "../../../core/request";
import { Box, Text } from "../../../core/theme";
import { useTask } from "../../../core/useTask";
import { formatRp } from "../../../helpers/money";
import type { GuardianStudent } from "../../students";
import { pay } from "../../wallet";
import { BillCard } from "./BillCard";
import { BillList } from "./BillList";
import { InstallmentSheets } from "./InstallmentSheets";
import { lastDay, periodOf } from "./lines";
import { Progress } from "./Progress";
import {
  type BillLine,
  type InstallmentInquiry,
  installmentBills,
  installmentInquiry,
  payInstallment,
} from "./requests";

/** The bills that may be paid in parts, one at a time. */
export function InstallmentBills({ student }: { student: GuardianStudent }) {
  const read = useList({ ...installmentBills(student), loginedOnly: true });
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<{ line: BillLine; inquiry?: InstallmentInquiry }>();
  const [run, busy] = useTask();

  const open = (line: BillLine) =>
    run(async () => {
      setChosen({ line });
      const inquiry = await Request(installmentInquiry(line.id));
      setChosen(inquiry && navigation.isFocused() ? { line, inquiry } : undefined);
    });

  const show = () => {
    showToast("Pembayaran tagihan berhasil.");
    navigate("Sukses", { text: "Pembayaran tagihan pendidikan berhasil." });
  };
  const payPart = ({ type_name }: BillLine, trx_code: string, amount: number, pin: string) =>
    run(async () => {
      const name = `Pembayaran ${type_name} ${formatRp(amount)}`;
      await pay(payInstallment(trx_code, amount, pin), { name, show, refreshes: ["payment_cart", "paid"] });
      refresh("bills");
    });

  return (
    <Container loading={busy}>
      <BillList
        read={read}
        lines={read.data}
        header={read.data?.length ? <Heading /> : undefined}
        state={chosen}
        renderLine={(line) => (
          <BillCard
            title={line.type_name}
            period={periodOf(line)}
            date={lastDay(line)}
            amount={line.fee}
            chosen={line.id === chosen?.line.id}
            onPress={() => open(line)}
          >
            <Progress line={line} />
          </BillCard>
        )}
      />
      {chosen?.inquiry && (
        <InstallmentSheets
          key={chosen.inquiry.trx_code}
          line={chosen.line}
          inquiry={chosen.inquiry}
          onPay={(...part) => payPart(chosen.line, ...part)}
          onEnd={() => setChosen(undefined)}
        />
      )}
    </Container>
  );
}

const Heading = () => (
  <Box marginBottom="m">
    <FeatureTitle title="Daftar Cicilan" />
    <Text variant="body_2" color="greyText">
      Silahkan pilih tagihan yang ingin anda bayar.
    </Text>
  </Box>
);

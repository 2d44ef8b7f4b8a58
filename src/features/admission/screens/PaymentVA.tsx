import { useEffect, useRef } from "react";
import { ScrollView } from "react-native";
import { Accordion } from "../../../components/look/Accordion";
import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { Picture } from "../../../components/look/Picture";
import { StatusCard } from "../../../components/look/StatusCard";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import type { ScreenProps } from "../../../components/page/routes";
import { useMutation } from "../../../core/mutations";
import { goBack, navigate } from "../../../core/navigation";
import { ServiceError } from "../../../core/reads";
import { isOne } from "../../../core/roles";
import { Text } from "../../../core/theme";
import { formatDate } from "../../../helpers/dates";
import { rupiah, toMoney } from "../../../helpers/money";
import { LOGO } from "../../../settings/app";
import { MoneyCard, type PaymentChannel } from "../../wallet";
import { lineAmount } from "../bills";
import { Breakdown } from "../payment/Breakdown";
import type { Purchase } from "../payment/channels";
import type { VirtualAccount } from "../records";
import { orderAccount } from "../requests";

type AccountParams = Purchase & { method: PaymentChannel };

/** Orders a virtual account for the payment from a bank, and shows its number. */
export default function PaymentVA({ route }: ScreenProps<AccountParams>) {
  const { student, bills, method } = route.params;
  const bill_ids = bills.map(({ id }) => id);
  const body = { nup: student.nup, type: "her", provider: method.value, bill_ids };
  const [order, { data, isLoading, error_message = "" }] = useMutation({ ...orderAccount(body), showError: false });
  const asked = useRef(false);
  useEffect(() => {
    // The screen orders only one account, even if this effect runs again.
    if (!asked.current) order();
    asked.current = true;
  }, [order]);
  const failed = asked.current && !isLoading && !data;
  const read = { data, error: failed ? new ServiceError(error_message) : null, refetch: () => order() };
  return (
    <Container>
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
        <Text variant="body_2">Silahkan lakukan pembayaran untuk menyelesaikan proses daftar ulang.</Text>
        <Loaded read={read}>
          {(account) => <Account account={account} method={method} isAlumnus={isOne(student.alumni)} />}
        </Loaded>
      </ScrollView>
    </Container>
  );
}

interface AccountProps {
  account: VirtualAccount;
  method: PaymentChannel;
  isAlumnus: boolean;
}

function Account({ account: { total, expired_on, bank_va = "", fee, bills }, method, isAlumnus }: AccountProps) {
  const rows = [
    ...(bills ?? []).map(({ name, adjustment_percent: adj, ...bill }) => ({
      name,
      amount: lineAmount({ id: name, adj, ...bill }, isAlumnus, "payment"),
    })),
    { name: "Admin Bank", amount: rupiah(fee) },
  ];
  const logo = <Picture source={method.icon || LOGO.square} label="" fit="contain" style={{ width: 48, height: 32 }} />;
  return (
    <>
      <MoneyCard
        lines={[
          { text: toMoney(total), large: true, copy: { value: rupiah(total), label: "Harga" } },
          { label: "Bayar sebelum", text: expired_on ? `${formatDate(expired_on)} WIB` : "" },
          { label: "No. VA", text: bank_va, left: logo, large: true, copy: { label: "Nomor rekening" } },
        ]}
      />
      <Accordion
        sections={[{ key: "bills", title: "Rincian Pembayaran", rows: [rows] }]}
        renderRow={(all) => <Breakdown rows={all} />}
      />
      <StatusCard
        type="info"
        message="Silahkan lakukan pengecekan status pendaftaran secara berkala setelah melakukan pembayaran. Setelah pembayaran dikonfirmasi oleh Bank tujuan, status akan berubah menjadi 'Pendaftaran Selesai.'"
      />
      <MainButton label="Kembali" onPress={goBack} />
      <Button label="Petunjuk Pembayaran" secondary onPress={() => navigate("wallet", { screen: "CaraCashin" })} />
    </>
  );
}

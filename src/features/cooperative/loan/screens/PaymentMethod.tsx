import { Picture } from "../../../../components/look/Picture";
import { Row } from "../../../../components/look/Row";
import { Container } from "../../../../components/page/Container";
import { Loaded } from "../../../../components/page/Loaded";
import type { ScreenProps } from "../../../../components/page/routes";
import { ScrollView } from "../../../../components/page/ScrollView";
import { useMutation } from "../../../../core/mutations";
import { refresh, useQuery } from "../../../../core/queries";
import { Text } from "../../../../core/theme";
import { formatRp, rupiah } from "../../../../helpers/money";
import type { PaymentChannel } from "../../../wallet";
import type { LoanRepayment } from "../records";
import { loanChannels, orderPayment } from "../requests";

const feeOf = ({ fee, fee_type }: PaymentChannel) =>
  Number(fee) ? `Biaya Bank: ${fee_type === "percentage" ? `${Number(fee)}%` : formatRp(rupiah(fee))}` : undefined;

/** Where the chosen bills are paid. */
export default function PaymentMethod({ route, navigation }: ScreenProps<{ data: LoanRepayment[] }>) {
  const read = useQuery({ ...loanChannels(), loginedOnly: true });
  const [order, { isLoading }] = useMutation({
    ...orderPayment(),
    onSuccess: (data) => {
      refresh("loan_inquiry");
      navigation.navigate("loan_payment_summary", { data });
    },
  });
  const choose = ({ value, icon }: PaymentChannel) =>
    order({
      body: {
        repayment_ids: route.params.data.map(({ id }) => id),
        channel: value === "qris" ? "qris" : "va",
        channel_bank: value,
        channel_bank_logo: icon,
      },
    });
  return (
    <Container loading={isLoading}>
      <Loaded read={read}>
        {({ banks, wallets }) => (
          <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
            <Text variant="title_2">Bank (VA)</Text>
            {[...(banks?.va ?? []), ...(wallets?.qris ? [wallets.qris] : [])]
              .filter(({ displayed }) => displayed)
              .map((channel) => (
                <Row
                  key={channel.value}
                  left={<Picture source={channel.icon} fit="contain" style={{ width: 48, height: 32 }} />}
                  title={channel.name}
                  lines={[feeOf(channel)]}
                  onPress={() => choose(channel)}
                />
              ))}
          </ScrollView>
        )}
      </Loaded>
    </Container>
  );
}

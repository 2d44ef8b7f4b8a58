import { useEffect } from "react";
import { View } from "react-native";
import { Icons } from "../../../../components/look/Icons";
import { QrisApps, QrisCard } from "../../../../components/look/QrisCard";
import { FormPage } from "../../../../components/page/FormPage";
import type { ScreenProps } from "../../../../components/page/routes";
import { useShareArea } from "../../../../components/page/shareArea";
import { Box } from "../../../../core/theme";
import { rupiah } from "../../../../helpers/money";
import { MAIN_APP_NAME } from "../../../../settings/app";
import { PembayaranVA } from "../../../payment-cart";
import { BillWithSummary, type PaymentSheetBill } from "../../../wallet";
import type { LoanPaymentOrder } from "../records";

const billOf = (order: LoanPaymentOrder): PaymentSheetBill => ({
  items: order.loan_repayments.map(({ id, trx_type, total_invoice }) => ({
    id,
    name: trx_type === "cashout" ? "Pinjaman" : "Kredit barang",
    description: "",
    price: rupiah(total_invoice),
  })),
  admin_fee: rupiah(order.pg_fee) + rupiah(order.platform_fee),
  sub_total: rupiah(order.amount),
  total: rupiah(order.selling_price),
});

/** Shows the virtual account or the QR code by which the bills are paid outside the application. */
export default function PaymentSummary({ route, navigation }: ScreenProps<{ data: LoanPaymentOrder }>) {
  const { data } = route.params;
  const { channel, channel_bank, channel_bank_logo, channel_destination, expired_on = "" } = data;
  const { area, share } = useShareArea(`${MAIN_APP_NAME} QR Code`);
  const qris = channel === "qris";
  useEffect(() => {
    if (!qris) return;
    const headerRight = () => (
      <Box marginRight="m">
        <Icons.Feather name="send" size={24} label="Bagikan" onPress={share} />
      </Box>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, qris, share]);

  if (!qris)
    return (
      <PembayaranVA
        accountNumber={channel_destination}
        bankLogo={channel_bank_logo}
        bankName={channel_bank.toUpperCase()}
        bankValue={channel_bank}
        expired_on={expired_on}
        paymentData={billOf(data)}
      />
    );
  return (
    <FormPage>
      <BillWithSummary title="Total Pembayaran" data={billOf(data)} paymentMethod={channel_bank} />
      <View ref={area} collapsable={false} style={{ alignItems: "center", backgroundColor: "white" }}>
        <QrisCard code={channel_destination} printedBy={`Dicetak oleh : ${MAIN_APP_NAME}`} />
      </View>
      <QrisApps names={["GoPay", "ShopeePay", "OVO", "DANA", "LinkAja"]} />
    </FormPage>
  );
}

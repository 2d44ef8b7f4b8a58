import { StyleSheet, View } from "react-native";
import { MainButton } from "../../../components/look/MainButton";
import { QrisApps, QrisCard } from "../../../components/look/QrisCard";
import { useShareArea } from "../../../components/page/shareArea";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { toMoney } from "../../../helpers/money";
import type { CashinInvoice, PaymentChannel } from "../records";

const wallets = ["GoPay", "ShopeePay", "OVO", "DANA", "LinkAja"];
const banks = ["BCA", "BNI", "BRI", "Mandiri", "Permata", "BSI"];

/**
 * The QR code by which a deposit is paid. The user scans it with another application, or shares it with another payer.
 */
export function QrInvoice({ method, invoice }: { method: PaymentChannel; invoice: CashinInvoice }) {
  const institution = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const { area, sharing, share } = useShareArea(`${institution.app_name} QR Code`);
  const code = invoice.qris_payload || invoice.qr_string;
  return (
    <Box marginTop="m" gap="m">
      <View ref={area} collapsable={false} style={styles.area}>
        <Text variant="bold" textAlign="center">{`Jumlah deposit: ${toMoney(invoice.paid)}`}</Text>
        <Text variant="caption">{`(Potongan biaya admin ${Number(method.fee) || 0}%)`}</Text>
        <Text variant="bold" textAlign="center">{`Total penambahan saldo: ${toMoney(invoice.amount)}`}</Text>
        <QrisCard code={code} printedBy={`Dicetak oleh: ${institution.app_name} App`} />
        {method.value === "shopeepay" ? (
          <Text variant="body_2" textAlign="center">
            {"Silahkan scan QR diatas dengan aplikasi "}
            <Text variant="bold">ShopeePay</Text>
            {" Anda."}
          </Text>
        ) : (
          <QrisApps names={method.type === "ewallet" ? wallets : banks} />
        )}
      </View>
      <MainButton label="Bagikan" loading={sharing} onPress={share} />
    </Box>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", gap: 8, padding: 8, backgroundColor: "white" },
});

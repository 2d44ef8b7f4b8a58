import { StyleSheet, View } from "react-native";
import { Button } from "../../../components/look/Button";
import { QrCode } from "../../../components/look/QrCode";
import { useShareArea } from "../../../components/page/shareArea";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { device } from "../../../device/info";
import { toMoney } from "../../../helpers/money";
import type { CashinInvoice, PaymentChannel } from "../records";

const wallets = ["GoPay", "ShopeePay", "OVO", "DANA", "LinkAja"];
const banks = ["BCA", "BNI", "BRI", "Mandiri", "Permata", "BSI"];

/** A code to scan with another application, or to share with somebody who has one. */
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
        <Box style={styles.panel} borderColor="danger">
          <Text variant="hero" style={styles.mark}>
            QRIS
          </Text>
          <Text variant="overline">by GPN</Text>
          {!!code && (
            <View style={styles.quiet}>
              <QrCode value={code} size={200} />
            </View>
          )}
          <Text variant="caption">{`Dicetak oleh: ${institution.app_name} App`}</Text>
          <Text variant="caption">{`Versi cetak : ${device.version}`}</Text>
        </Box>
        {method.value === "shopeepay" ? (
          <Text variant="body_2" textAlign="center">
            {"Silahkan scan QR diatas dengan aplikasi "}
            <Text variant="bold">ShopeePay</Text>
            {" Anda."}
          </Text>
        ) : (
          <>
            <Text variant="body_2" textAlign="center">
              Silahkan scan QR diatas dengan aplikasi berikut:
            </Text>
            <View style={styles.apps}>
              {(method.type === "ewallet" ? wallets : banks).map((name) => (
                <Box key={name} padding="xs" borderRadius="xs" backgroundColor="greyLight">
                  <Text variant="smallbold">{name}</Text>
                </Box>
              ))}
            </View>
          </>
        )}
      </View>
      <Button label="Bagikan" bgColor="primary" loading={sharing} onPress={share} />
    </Box>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", gap: 8, padding: 8, backgroundColor: "white" },
  panel: { alignItems: "center", gap: 4, borderWidth: 2, borderRadius: 16, padding: 16, marginVertical: 8 },
  mark: { lineHeight: 32, letterSpacing: 4 },
  quiet: { padding: 4, backgroundColor: "white" },
  apps: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
});

import { RNTextInput } from "../../../components/form/RNTextInput";
import { Card } from "../../../components/look/Card";
import { Divider } from "../../../components/look/Divider";
import { firstTap } from "../../../components/look/firstTap";
import { StatusCard } from "../../../components/look/StatusCard";
import { Tap } from "../../../components/look/Tap";
import { Box, Text } from "../../../core/theme";
import { formatRp } from "../../../helpers/money";
import type { Amount, PaymentChannel } from "../records";
import { MethodIcon } from "./MethodPicker";

interface MethodCardProps {
  method?: PaymentChannel;
  /** Opens the picker. Missing if there is only one method. */
  onChange?: () => void;
  balance: Amount;
  /** How much the savings lack; 0 when they suffice. */
  shortfall: number;
  onTopUp: () => void;
  phone: string;
  setPhone: (phone: string) => void;
}

/** The payment method that the user has chosen, with what they have to know or to fill in for it. */
export function MethodCard({ method, onChange, ...props }: MethodCardProps) {
  return (
    <Card borderRadius="s" padding="m" marginTop="m">
      <Box flexDirection="row" alignItems="center" gap="s">
        {method && <MethodIcon method={method} />}
        <Text variant="bold" flex={1}>
          {method?.name ?? "-"}
        </Text>
        {onChange && (
          <Tap onPress={onChange} hitSlop={12} style={{ flexShrink: 1 }}>
            <Text variant="bold" color="primary" textAlign="right">
              {method ? "Ganti" : "Pilih Metode Pembayaran"}
            </Text>
          </Tap>
        )}
      </Box>
      {method && <Details method={method} {...props} />}
    </Card>
  );
}

function Details({
  method,
  balance,
  shortfall,
  onTopUp,
  phone,
  setPhone,
}: Omit<MethodCardProps, "onChange"> & { method: PaymentChannel }) {
  if (method.value === "tabungan")
    return (
      <>
        <Divider marginVertical="s" />
        <Text variant="body_2">{`Saldo: ${formatRp(balance)}`}</Text>
        {shortfall > 0 && (
          <StatusCard
            type="warning"
            title="Saldo tidak mencukupi"
            containerStyle={{ marginTop: "s" }}
            customMessageComponent={
              <Text variant="caption" color="warningDark" marginHorizontal="s" marginTop="xs" flex={1}>
                {"Saldo Kamu Kurang "}
                <Text variant="smallbold">{formatRp(shortfall)}</Text>
                {". "}
                <Text variant="smallbold" color="primary" accessibilityRole="link" onPress={firstTap(onTopUp)}>
                  Topup
                </Text>
                {" atau ganti metode pembayaran lain."}
              </Text>
            }
          />
        )}
      </>
    );
  if (method.channel_type === "bank_va")
    return (
      <>
        <Divider marginVertical="s" />
        <Text variant="caption">
          {`• Transaksi ini akan otomatis menggantikan tagihan ${method.value.toUpperCase()} Virtual Account yang belum dibayar.`}
        </Text>
        <Text variant="caption" marginTop="xs">
          {"• Dapatkan nomor"}
          <Text variant="smallbold"> Virtual Account</Text>
          {' setelah klik "Bayar".'}
        </Text>
      </>
    );
  if (method.value === "ovo")
    return (
      <RNTextInput
        number
        placeholder="Masukkan nomor hp anda"
        value={phone}
        onChangeText={setPhone}
        containerStyle={{ marginTop: "s", marginBottom: undefined }}
      />
    );
  return null;
}

import { Fragment } from "react";
import { ScrollView } from "react-native";
import { Divider } from "../../../components/look/Divider";
import { Spacing } from "../../../components/look/Spacing";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { Box, Text } from "../../../core/theme";
import { formatRp } from "../../../helpers/money";
import type { Amount, PaymentSheetBill } from "../records";

interface SummaryModalProps {
  show: boolean;
  onDismiss: () => void;
  data: PaymentSheetBill;
  paymentMethod?: string;
}

/** Every amount and item of a bill. */
export function SummaryModal({ show, onDismiss, data, paymentMethod }: SummaryModalProps) {
  const { title, sub_total, admin_fee, other_fee = [], total, items } = data;
  return (
    <RNBottomModal
      isVisible={show}
      onDismiss={onDismiss}
      title="Detail Pembayaran"
      height="auto"
      maxHeight="70%"
      withPaddingContainer={false}
    >
      <ScrollView contentContainerStyle={{ paddingTop: 8 }}>
        {!!paymentMethod && (
          <>
            <Line label="Metode Pembayaran" value={paymentMethod} />
            <Spacing />
          </>
        )}
        <Line label="Total Harga" amount={sub_total} />
        <Line label="Biaya Admin" amount={admin_fee} />
        {other_fee.map((fee) => (
          <Line key={fee.title} label={fee.title} amount={fee.value} />
        ))}
        <Box marginHorizontal="m">
          <Divider />
        </Box>
        <Line label="Total Bayar" amount={total} large />
        <Spacing />
        <Box padding="m">
          <Text variant="bigbold" accessibilityRole="header">
            Item yang dibayar
          </Text>
          {!!title && <Text variant="bold">{title}</Text>}
          {items.map(({ id, name, description, price }, index) => (
            <Fragment key={id}>
              {index > 0 && <Divider />}
              <Box flexDirection="row" justifyContent="space-between" paddingVertical="s" gap="m">
                <Box flex={1}>
                  <Text variant="body_2">{name}</Text>
                  {!!description && <Text variant="placeholder">{description}</Text>}
                </Box>
                <Text variant="body_2">{formatRp(price)}</Text>
              </Box>
            </Fragment>
          ))}
        </Box>
      </ScrollView>
    </RNBottomModal>
  );
}

const Line = ({ label, value, amount, large }: { label: string; value?: string; amount?: Amount; large?: boolean }) => (
  <Box flexDirection="row" justifyContent="space-between" alignItems="center" padding="m" paddingVertical="s" gap="m">
    <Text variant={large ? "bigbold" : "body_2"} flexShrink={1}>
      {label}
    </Text>
    {/* An amount stays on one line, also beside a long label. A method's name may take several. */}
    <Text
      variant={large ? "title_2" : "body_2"}
      color={large ? "orange" : "text"}
      textAlign="right"
      flexShrink={value ? 1 : 0}
    >
      {value ?? formatRp(amount)}
    </Text>
  </Box>
);

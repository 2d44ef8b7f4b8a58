import type { BoxProps } from "@shopify/restyle";
import { useState } from "react";
import { Card } from "../../../components/look/Card";
import { Tap } from "../../../components/look/Tap";
import { Box, Text, type Theme } from "../../../core/theme";
import { formatRp } from "../../../helpers/money";
import type { PaymentSheetBill } from "../records";
import { SummaryModal } from "./SummaryModal";

interface BillWithSummaryProps {
  data: PaymentSheetBill;
  containerStyle?: BoxProps<Theme>;
  paymentMethod?: string;
  title?: string;
  withShadow?: boolean;
}

/** Whom a bill is for and what it costs in all, with a button that opens the bill's details. */
export function BillWithSummary({ data, containerStyle, paymentMethod, ...props }: BillWithSummaryProps) {
  const { title = "Total Tagihan", withShadow = true } = props;
  const [shown, setShown] = useState(false);
  const Line = withShadow ? Card : Box;
  return (
    <>
      <Line
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        padding="m"
        borderRadius={withShadow ? "s" : undefined}
        {...containerStyle}
      >
        <Box flexShrink={1}>
          {!!data.title && <Text variant="bold">{data.title}</Text>}
          <Text variant="small">{title}</Text>
          <Text variant="bigbold" color="orange">
            {formatRp(data.total)}
          </Text>
        </Box>
        <Tap onPress={() => setShown(true)} hitSlop={12}>
          <Text variant="bold" color="primary">
            Detail
          </Text>
        </Tap>
      </Line>
      <SummaryModal show={shown} onDismiss={() => setShown(false)} data={data} paymentMethod={paymentMethod} />
    </>
  );
}

import { memo, type ReactNode } from "react";
import { IconAnonDonatur } from "../../../assets/icons/asset";
import { isOne } from "../../../core/roles";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { toMoney } from "../../../helpers/money";
import type { DonorEntry } from "../requests";

interface DonorRowProps {
  donor: DonorEntry;
  /** Shown below the time. */
  children?: ReactNode;
}

/** A donation to a campaign, or money that the campaign has paid out. */
export const DonorRow = memo(function DonorRow({ donor, children }: DonorRowProps) {
  const { donor_name, created_on, pay_out, credit, debit } = donor;
  const paidOut = isOne(pay_out);
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="s"
      padding="m"
      backgroundColor={paidOut ? "dangerLighter" : "white"}
    >
      <IconAnonDonatur />
      <Box flex={1} minWidth={96}>
        <Text variant="bold">{donor_name || "Hamba Allah"}</Text>
        {paidOut && <Text variant="small">Penarikan Dana Sebesar</Text>}
        <Text variant="bold" color={paidOut ? "danger" : "primary"}>
          {toMoney(paidOut ? debit : credit)}
        </Text>
      </Box>
      <Box alignItems="flex-end" gap="s" style={{ marginLeft: "auto" }}>
        <Text variant="small" color="greyDark">
          {formatDateTime(created_on, "DD-MM-YYYY HH:mm")}
        </Text>
        {children}
      </Box>
    </Box>
  );
});

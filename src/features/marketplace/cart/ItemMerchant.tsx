import type { ReactNode } from "react";
import { Divider } from "../../../components/look/Divider";
import { Box, Text } from "../../../core/theme";
import type { MerchantCart } from "../records";

interface ItemMerchantProps {
  merchant: MerchantCart;
  /** Stands to the right of the merchant's name. */
  aside?: ReactNode;
  children: ReactNode;
}

/** One merchant's part of the cart or of the order. */
export const ItemMerchant = ({ merchant, aside, children }: ItemMerchantProps) => (
  <Box backgroundColor="white" padding="m" marginBottom="s">
    <Box flexDirection="row" alignItems="center" gap="s" marginBottom="s">
      <Box flex={1}>
        <Text variant="bigbold" accessibilityRole="header">
          {merchant.merchant_name}
        </Text>
        <Text variant="caption" color="greyText">
          {`${merchant.merchant_city_name}, ${merchant.merchant_province_name}`}
        </Text>
      </Box>
      {aside}
    </Box>
    <Divider />
    {children}
  </Box>
);

import { Box, Text } from "../../core/theme";

/**
 * A bank's short name, in the place of its logo. Screen readers leave it out, since the bank's name stands beside it.
 */
export const BankBadge = ({ name }: { name: string }) => (
  <Box
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    minWidth={48}
    height={36}
    paddingHorizontal="xs"
    borderRadius="xs"
    backgroundColor="infoLighter"
    alignItems="center"
    justifyContent="center"
  >
    <Text variant="smallbold" color="infoDark" allowFontScaling={false}>
      {name}
    </Text>
  </Box>
);

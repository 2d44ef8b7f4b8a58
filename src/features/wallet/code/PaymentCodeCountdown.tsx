import { useEffect } from "react";
import { MainButton } from "../../../components/look/MainButton";
import { Box, Text } from "../../../core/theme";
import { useCountdown } from "../../../core/useCountdown";

interface CountdownProps {
  /** If this is missing, the code counts as expired. */
  expiry?: Date;
  /** Called at first, and when this changes. */
  onExpired: (expired: boolean) => void;
  onRenew: () => void;
}

/** Shows how long a code can still be used, and then a button to get a new one. */
export function PaymentCodeCountdown({ expiry, onExpired, onRenew }: CountdownProps) {
  const { minutes, seconds, expired } = useCountdown(expiry ?? 0);
  useEffect(() => onExpired(expired), [expired, onExpired]);
  if (expired)
    return (
      <Box padding="m">
        <MainButton label="Perbarui Kode" height={45} onPress={onRenew} />
      </Box>
    );
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" padding="m" gap="s">
      <Text variant="body_2">{`Code expires ${minutes}:${seconds}`}</Text>
      <Text variant="bold" color="greyDark">
        PERBARUI KODE
      </Text>
    </Box>
  );
}

import { useEffect } from "react";
import { MainButton } from "../../../components/look/MainButton";
import { Box, Text } from "../../../core/theme";
import { useCountdown } from "../../../core/useCountdown";
import { readDateTime } from "../../../helpers/dates";

interface CountdownProps {
  expiredOn: string;
  /** Told with each change. */
  onExpired: (expired: boolean) => void;
  onRenew: () => void;
}

/** "31-12-2026 08:00:00"; a text that is no time has expired. */
const expiry = (text: string): Date | number =>
  readDateTime(String(text).replace(/^(\d\d)-(\d\d)-(\d{4})/, "$3-$2-$1")) ?? 0;

/** How long a code still holds, then the way to a new one. */
export function PaymentCodeCountdown({ expiredOn, onExpired, onRenew }: CountdownProps) {
  const { minutes, seconds, expired } = useCountdown(expiry(expiredOn));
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

import { Box, Text } from "../../core/theme";
import { type Kind, tone } from "./tone";

const verdicts: Record<string, { remark: string; color: Kind } | undefined> = {
  approved: { remark: "Disetujui", color: "success" },
  rejected: { remark: "Ditolak", color: "danger" },
};

/** The words and the colour for the state of a request, such as one for leave. */
export const getPermitStatus = (status?: string | null) =>
  verdicts[status ?? ""] ?? { remark: "Menunggu", color: "info" as const };

/** The state of a request in words, on a spot of its colour. */
export function Verdict({ status }: { status?: string | null }) {
  const { remark, color } = getPermitStatus(status);
  const { fill, strong } = tone(color);
  return (
    <Box backgroundColor={fill} borderRadius="s" paddingHorizontal="s" paddingVertical="xs">
      <Text variant="bold" color={strong}>
        {remark}
      </Text>
    </Box>
  );
}

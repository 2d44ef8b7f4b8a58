import { MainButton } from "../../../components/look/MainButton";
import { Box, Text } from "../../../core/theme";
import { contactOfficers } from "../contactOfficers";
import { shareOf } from "../figures";
import type { MemberInvestment } from "../records";

interface ShareProps {
  share?: MemberInvestment;
  /** Stands before the amount. */
  prefix?: string;
}

/** The member's share of an investment or, without one, a button to ask the officers for it. */
export const Share = ({ share, prefix = "" }: ShareProps) =>
  share ? (
    <Box flexShrink={1}>
      <Text variant="caption">Nilai Investasi</Text>
      <Text variant="bold">{prefix + shareOf(share)}</Text>
    </Box>
  ) : (
    <MainButton label="Buka" onPress={() => contactOfficers("Admin")} />
  );

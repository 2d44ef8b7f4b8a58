import { MainButton } from "../../../components/look/MainButton";
import { Box, Text } from "../../../core/theme";
import { contactOfficers } from "../contactOfficers";
import { shareOf } from "../figures";
import type { MemberInvestment } from "../records";

/** The member's share of an investment or, without one, a button to ask the officers for it. */
export const Share = ({ share }: { share?: MemberInvestment }) =>
  share ? (
    <Box>
      <Text variant="caption">Nilai Investasi</Text>
      <Text variant="bold">{shareOf(share)}</Text>
    </Box>
  ) : (
    <MainButton label="Buka" onPress={() => contactOfficers("Admin")} />
  );

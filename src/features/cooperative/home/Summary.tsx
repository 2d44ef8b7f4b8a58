import { MainButton } from "../../../components/look/MainButton";
import { Tap } from "../../../components/look/Tap";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { moneyOrDash } from "../../../helpers/money";
import { totalSaved } from "../figures";
import type { CoopMember } from "../records";
import { Surplus } from "./Surplus";

interface SummaryProps {
  member: CoopMember;
  onProfile: () => void;
  onLoan: () => void;
}

/** The member's balance in the application, their savings at the cooperative, and their part of its surplus. */
export function Summary({ member, onProfile, onLoan }: SummaryProps) {
  const { user } = useUser();
  const app = useAppSelector(({ main }) => main.pesantren?.app_name) || BRANCH_APP_DATA.app_name;
  const saved = totalSaved(member);
  return (
    <Box backgroundColor="primaryLightest" padding="m" gap="m">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="m">
        <Tap onPress={onProfile}>
          <Text variant="caption">{`Saldo ${app}`}</Text>
          <Text variant="title_2">{moneyOrDash(user?.eva_balance)}</Text>
        </Tap>
        <MainButton label="Lihat Profil" onPress={onProfile} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="m">
        <Box>
          <Text variant="caption">Simpanan Kumulatif Anda</Text>
          <Text variant="title_2">{moneyOrDash(saved)}</Text>
        </Box>
        <MainButton label="Pinjaman" onPress={onLoan} />
      </Box>
      <Surplus saved={saved} />
    </Box>
  );
}

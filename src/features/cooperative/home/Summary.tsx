import { Images } from "../../../assets/illustrations/cooperative";
import { Divider } from "../../../components/look/Divider";
import { MainButton } from "../../../components/look/MainButton";
import { Tap } from "../../../components/look/Tap";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useQuery } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { formatDateTime } from "../../../helpers/dates";
import { moneyOrDash, toMoney } from "../../../helpers/money";
import { profitShare, totalSaved } from "../figures";
import type { CoopMember } from "../records";
import { coopStatistics } from "../requests";

interface SummaryProps {
  member: CoopMember;
  onProfile: () => void;
  onLoan: () => void;
}

/** What the member has, here and there, and what part of the surplus is theirs. */
export function Summary({ member, onProfile, onLoan }: SummaryProps) {
  const { user } = useUser();
  const app = useAppSelector(({ main }) => main.pesantren?.app_name) || BRANCH_APP_DATA.app_name;
  const { data: statistics } = useQuery({ ...coopStatistics(), loginedOnly: true, showError: false });
  const saved = totalSaved(member);
  const share = profitShare(saved, statistics);
  const [total] = statistics ?? [];
  return (
    <Box backgroundColor="primaryLightest" padding="m" gap="m">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
        <Tap onPress={onProfile} style={{ flexShrink: 1 }}>
          <Text variant="caption">{`Saldo ${app}`}</Text>
          <Text variant="title_2">{toMoney(user?.eva_balance)}</Text>
        </Tap>
        <MainButton label="Lihat Profil" onPress={onProfile} />
      </Box>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
        <Box flexShrink={1}>
          <Text variant="caption">Simpanan Kumulatif Anda</Text>
          <Text variant="title_2">{toMoney(saved)}</Text>
        </Box>
        <MainButton label="Pinjaman" onPress={onLoan} />
      </Box>
      <Box backgroundColor="white" borderRadius="s" padding="m" gap="s">
        <Box flexDirection="row" alignItems="center" gap="m">
          <Images.pokok />
          <Box flex={1}>
            <Text variant="caption">Total Simpanan</Text>
            <Text variant="bold">{moneyOrDash(total?.value)}</Text>
            <Text variant="caption">{`Per (${formatDateTime(total?.validity, "DD-MM-YYYY") || "-"})`}</Text>
          </Box>
        </Box>
        <Divider />
        <Box>
          <Text variant="caption">SHU Anda</Text>
          <Text variant="bold">{share.text}</Text>
          {share.rate && <Text variant="caption">{share.rate}</Text>}
        </Box>
      </Box>
    </Box>
  );
}

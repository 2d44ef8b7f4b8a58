import { MainButton } from "../../../components/look/MainButton";
import { Loaded } from "../../../components/page/Loaded";
import type { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { rupiah, toMoney } from "../../../helpers/money";
import type { CoopMember, CoopSetting } from "../records";

/** What a member still has to pay of what everybody pays: once, and again and again. */
export const owedBy = ({ saving_primary, saving_mandatory }: CoopMember, [primary, mandatory]: CoopSetting[] = []) =>
  rupiah(primary?.value) + rupiah(mandatory?.value) - rupiah(saving_primary) - rupiah(saving_mandatory);

interface OwedProps {
  member: CoopMember;
  read: Pick<ReturnType<typeof useQuery<CoopSetting[]>>, "data" | "error" | "refetch">;
  onPay: () => void;
}

/** What is still missing of a member's own savings, until the mandatory one is paid. */
export const Owed = ({ member, read, onPay }: OwedProps) =>
  rupiah(member.saving_mandatory) ? null : (
    <Loaded read={read}>
      {(settings) => (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
          <Text variant="bold" flexShrink={1}>
            {`Total ${toMoney(owedBy(member, settings))}`}
          </Text>
          <MainButton label="Bayar" onPress={onPay} />
        </Box>
      )}
    </Loaded>
  );

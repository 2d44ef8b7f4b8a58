import { MainButton } from "../../../components/look/MainButton";
import { Loaded } from "../../../components/page/Loaded";
import type { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { rupiah, toMoney } from "../../../helpers/money";
import type { CoopMember, CoopSetting } from "../records";

/** The principal saving, which every member pays once, and the mandatory one, which is paid again and again. */
export const sharesOf = ([primary, mandatory]: CoopSetting[] = []): number =>
  rupiah(primary?.value) + rupiah(mandatory?.value);

interface OwedProps {
  member: CoopMember;
  read: Pick<ReturnType<typeof useQuery<CoopSetting[]>>, "data" | "error" | "refetch">;
  onPay: () => void;
}

/** What a new member still has to pay as principal and mandatory saving. Shown until a mandatory saving is paid. */
export const Owed = ({ member: { saving_primary, saving_mandatory }, read, onPay }: OwedProps) =>
  rupiah(saving_mandatory) ? null : (
    <Loaded read={read}>
      {(settings) => (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
          <Text variant="bold" flexShrink={1}>
            {`Total ${toMoney(sharesOf(settings) - rupiah(saving_primary) - rupiah(saving_mandatory))}`}
          </Text>
          <MainButton label="Bayar" onPress={onPay} />
        </Box>
      )}
    </Loaded>
  );

import { Icons } from "../../../components/look/Icons";
import { useQuery } from "../../../core/queries";
import { Box, inks, Text } from "../../../core/theme";
import { formatRp, rupiah } from "../../../helpers/money";
import type { CoopMember } from "../records";
import { accountQuality } from "./requests";

const qualities: Record<string, "success" | "warning" | "danger"> = {
  Lancar: "success",
  Menunggak: "warning",
  Macet: "danger",
};

/** What the member may still borrow, and how well they have paid back so far. */
export function LimitPanel({ member: { credit_line, credit_usage } }: { member: CoopMember }) {
  const { data } = useQuery({ ...accountQuality(), loginedOnly: true });
  const quality = qualities[data?.label ?? ""];
  return (
    <Box flexDirection="row" alignItems="center" backgroundColor="primaryLightest" borderRadius="s" padding="m">
      <Box flex={1}>
        <Text variant="caption">Sisa limit</Text>
        <Text variant="title_1">{formatRp(rupiah(credit_line) - rupiah(credit_usage))}</Text>
        <Text variant="caption">
          dari <Text variant="smallbold">{formatRp(rupiah(credit_line))}</Text>
        </Text>
      </Box>
      <Box
        accessible={!!data?.label}
        role="img"
        aria-label={data?.label}
        padding="s"
        borderRadius="l"
        backgroundColor={quality ? `${quality}Lighter` : "greyLighter"}
      >
        <Icons.Feather name="award" size={32} color={inks[quality ?? "greyDark"]} />
      </Box>
    </Box>
  );
}

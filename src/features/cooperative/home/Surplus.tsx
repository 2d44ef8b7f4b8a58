import { Images } from "../../../assets/illustrations/cooperative";
import { Divider } from "../../../components/look/Divider";
import { Loaded } from "../../../components/page/Loaded";
import { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { moneyOrDash } from "../../../helpers/money";
import { profitShare } from "../figures";
import { coopStatistics } from "../requests";

/** The savings of all members together, and the part of the surplus for a member with these savings. */
export function Surplus({ saved }: { saved?: number }) {
  const read = useQuery({ ...coopStatistics(), loginedOnly: true, showError: false });
  return (
    <Box backgroundColor="white" borderRadius="s" padding="m">
      <Loaded read={read} none={[]}>
        {(statistics) => {
          const [total] = statistics;
          const share = profitShare(saved, statistics);
          return (
            <Box gap="s">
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
          );
        }}
      </Loaded>
    </Box>
  );
}

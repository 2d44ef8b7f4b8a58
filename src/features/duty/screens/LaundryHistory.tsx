import { useEffect } from "react";
import { HistoryList } from "../../../components/list/HistoryList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { isOne } from "../../../core/roles";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { formatDateTime } from "../../../helpers/dates";
import { LogLine } from "../LogLine";
import type { LaundryRecord } from "../records";
import { washingHistory } from "../requests";
import { labelOf, laundrySteps } from "../steps";

const textOf = ({ cloth_code, status, status_type, created_on }: LaundryRecord) =>
  `Pakaian dengan kode ${cloth_code} ${isOne(status) ? "berhasil" : "gagal"} ${labelOf(laundrySteps, status_type)} pada ${formatDateTime(created_on, "dddd, DD-MM-YYYY HH:mm")}`;

/** What the user has recorded of all pupils' laundry, or of one pupil's. */
export default function LaundryHistory({
  route: { params },
  navigation,
}: ScreenProps<{ student?: { id: number | string; name: string } } | undefined>) {
  const { user } = useUser();
  const { id, name } = params?.student ?? {};
  useEffect(
    () => navigation.setOptions({ title: ["Riwayat Cucian", name].filter(Boolean).join(" ") }),
    [navigation, name],
  );
  return (
    <Container backgroundColor="background">
      <HistoryList
        query={(from, to) => washingHistory(user?.id, from, to, id)}
        renderItem={({ item }) => (
          <Box padding="m" gap="xs" borderRadius="s" backgroundColor="white">
            <Text variant="subtitle_2">{item.student_name}</Text>
            <LogLine text={textOf(item)} entry={item} />
          </Box>
        )}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
      />
    </Container>
  );
}

import { DateField } from "../../../components/form/DateField";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { useDay } from "../../../core/today";
import { dayOf } from "../../../helpers/dates";
import { BorrowingItem } from "../BorrowingItem";
import { loanList } from "../requests";

/** The loans that begin on the chosen day. */
export default function BorrowingListScreen({ navigation }: ScreenProps) {
  const [day, setDay] = useDay();
  const read = useList({ ...loanList(dayOf(day)), showError: false });
  return (
    <Container>
      <Box paddingHorizontal="m">
        <DateField label="Pilih Tanggal" value={day} onPick={setDay} />
      </Box>
      <WholeList
        read={read}
        renderItem={({ item }) => (
          <BorrowingItem loan={item} onPress={() => navigation.navigate("participant", { item })} />
        )}
        contentContainerStyle={{ paddingTop: 16 }}
        emptyMessage="Belum ada peminjaman di tanggal ini."
      />
      <FloatingButton iconName="add" onPress={() => navigation.navigate("event_form")} />
    </Container>
  );
}

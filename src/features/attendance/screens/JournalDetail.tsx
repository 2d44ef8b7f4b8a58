import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Spinner } from "../../../components/look/Spinner";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showToast } from "../../../core/messages";
import { inks } from "../../../core/theme";
import { useWrittenJournal } from "../journal/useWrittenJournal";
import type { ScheduleParams } from "../records";

/** A menu of all that a teacher or a tutor does for one lesson or meeting. */
export default function JournalDetail({ route: { params }, navigation }: ScreenProps<ScheduleParams>) {
  const { item, selectedDate } = params;
  const role = item.program ? "tutor" : "teacher";
  const [ask, isAsking] = useWrittenJournal(params);

  const openDiary = () =>
    ask((initialData) => {
      if (initialData) showToast("Anda telah mengisi jurnal");
      const diary = item.course ? "teacher_journal_diary" : "tutor_journal_diary";
      navigation.navigate(diary, { item, selectedDate, initialData });
    });
  return (
    <Container backgroundColor="background">
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <MenuRow
          title="Absensi Peserta Didik"
          onPress={() => navigation.navigate("participant", { item, selectedDate, type: "attendance", role })}
        />
        <MenuRow
          title="Absensi Pendidik"
          onPress={() => navigation.navigate("educator-attendance", { item, selectedDate, role })}
        />
        <MenuRow
          title={`Jurnal Kemajuan ${item.course ? "Kelas" : "Ekstrakulikuler"}`}
          onPress={openDiary}
          busy={isAsking}
        />
        {!item.program && (
          <>
            <MenuRow
              title="Penilaian "
              onPress={() =>
                navigation.navigate("participant", { item, selectedDate, type: "evaluation", role: "teacher" })
              }
            />
            <MenuRow
              title="Jurnal Penilaian Harian"
              onPress={() => navigation.navigate("jurnal-penilaian-harian", { selectedDate, schedule: item })}
            />
          </>
        )}
      </ScrollView>
    </Container>
  );
}

const MenuRow = ({ title, onPress, busy }: { title: string; onPress: () => void; busy?: boolean }) => (
  <Row
    title={title}
    titleVariant="bigbold"
    onPress={onPress}
    minHeight={80}
    borderRadius="s"
    right={busy ? <Spinner /> : <Icons.Feather name="chevron-right" size={24} color={inks.text} />}
  />
);

import { WholeList } from "../../../components/list/WholeList";
import { Divider } from "../../../components/look/Divider";
import { popupImage } from "../../../components/look/popupImage";
import { Container } from "../../../components/page/Container";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { formatDateTime } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import { type JournalEntry, journalHistory } from "../requests";

/** The journals that a teacher has written, at all schools. */
export default function JournalHistory() {
  const { user } = useUser();
  const read = useList({ ...journalHistory(user?.id), showError: false });
  return (
    <Container>
      <WholeList
        read={read}
        renderItem={({ item }) => <Journal {...item} />}
        ItemSeparatorComponent={Divider}
        emptyMessage="Tidak ada kegiatan."
      />
    </Container>
  );
}

const Journal = ({ notes, image, ...entry }: JournalEntry) => (
  <Box padding="m" backgroundColor="white" gap="xs">
    <Text variant="bigbold">{entry.course_name}</Text>
    <Text variant="caption">
      {withDashes`${formatDateTime(entry.date, "ddd, DD MMMM")} ${entry.time_start?.slice(0, 5)}-${entry.time_end?.slice(0, 5)}`}
    </Text>
    <Text variant="caption">{withDashes`Kelas ${entry.class_level_name}-${entry.class_name}`}</Text>
    {entry.curriculum_competencies?.map(({ id, title }) => (
      <Text key={id} variant="caption">{`• ${title}`}</Text>
    ))}
    {(notes || image) && (
      <Text variant="caption">
        {`Catatan: ${notes ?? ""}.`}
        {image && (
          <Text variant="smallbold" color="primary" accessibilityRole="link" onPress={() => popupImage(image)}>
            {"  lihat gambar"}
          </Text>
        )}
      </Text>
    )}
  </Box>
);

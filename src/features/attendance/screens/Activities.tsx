import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { Tabs } from "../../../components/page/Tabs";
import { askDelete } from "../../../core/askDelete";
import { refresh } from "../../../core/queries";
import { useRemove } from "../../../core/useRemove";
import { formatDate } from "../../../helpers/dates";
import { EventCard } from "../activities/EventCard";
import { deletionOf, everyOwnEvent, everySchoolEvent } from "../activities/requests";
import { useEvents } from "../day/useEvents";
import type { SchoolEvent } from "../records";
import { deleteEvent } from "../requests";

/** The user's own activities and those of the schools. */
export default function Activities({ navigation }: ScreenProps) {
  const open = (item: SchoolEvent) => navigation.navigate("participant", { item });
  return (
    <Container>
      <Tabs
        tabs={[
          {
            name: "Kegiatan Anda",
            content: (
              <>
                <OwnEvents open={open} />
                <FloatingButton
                  iconName="add"
                  accessibilityLabel="Tambah Acara"
                  onPress={() => navigation.navigate("event_form")}
                />
              </>
            ),
          },
          { name: "Kegiatan Sekolah", content: <SchoolEvents open={open} /> },
        ]}
      />
    </Container>
  );
}

interface ListProps {
  open: (event: SchoolEvent) => void;
}

const style = { padding: 16 };

function OwnEvents({ open }: ListProps) {
  const read = useEvents(everyOwnEvent());
  useFocusEffect(useCallback(() => refresh("own"), []));
  const [remove] = useRemove({ ...deleteEvent(), onSettled: () => refresh("own") });
  const askToDelete = (event: SchoolEvent) =>
    askDelete({
      title: "Anda yakin ingin menghapus acara ini ?",
      message: `${event.subject ?? ""}\n${formatDate(event.date, true)}`,
      onYes: () => void remove(deletionOf(event)),
    });
  return (
    <WholeList
      read={read}
      renderItem={({ item }) => (
        <EventCard event={item} onPress={() => open(item)} onDelete={() => askToDelete(item)} />
      )}
      emptyMessage="Anda belum menambahkan acara."
      contentContainerStyle={style}
    />
  );
}

const SchoolEvents = ({ open }: ListProps) => (
  <WholeList
    read={useEvents(everySchoolEvent())}
    renderItem={({ item }) => <EventCard event={item} onPress={() => open(item)} />}
    emptyMessage="Belum ada acara yang diselenggarakan"
    contentContainerStyle={style}
  />
);

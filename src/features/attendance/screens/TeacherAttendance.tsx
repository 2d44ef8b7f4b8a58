import { useState } from "react";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import type { Color } from "../../../core/theme";
import { useDay } from "../../../core/today";
import { dayOf } from "../../../helpers/dates";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { EventFilter, type EventKind } from "../../evaluation";
import { DayList } from "../day/DayList";
import { DayPage } from "../day/DayPage";
import { EntryRow } from "../day/EntryRow";
import { classOf, titleOf } from "../day/entries";
import { useEvents } from "../day/useEvents";
import { type Entry, isSchedule } from "../records";
import { dailyOwnEvents, dailySchoolEvents, ownEvents, schoolEvents } from "../requests";

/** A day's activities, each of which leads to its pupils' attendance. */
export default function TeacherAttendance({ navigation }: ScreenProps) {
  const [day, setDay] = useDay();
  const [kind, setKind] = useState<EventKind>("school_event");
  const isOwn = kind === "own_event";
  const once = useEvents(isOwn ? ownEvents(day) : schoolEvents(day));
  const daily = useEvents(isOwn ? dailyOwnEvents(day) : dailySchoolEvents(day));

  const open = (item: Entry) => {
    const isDaily = daily.data?.includes(item);
    if (!isOwn)
      navigation.navigate("event-participant", { date: dayOf(day), id: item.id, title: titleOf(item), isDaily });
    else if (isSchedule(item)) navigation.navigate("journal_detail", { item, selectedDate: day.toISOString() });
    else navigation.navigate("participant", { item, selectedDate: day.toISOString(), type: "attendance", isDaily });
  };
  return (
    <DayPage title={<EventFilter teach={false} selected={kind} setSelected={setKind} />} day={day} setDay={setDay}>
      <DayList
        reads={[once, daily]}
        day={day}
        row={(entry) => (
          <EntryRow
            entry={entry}
            badge={entry.category ? { text: entry.category, fill: fills[entry.category] ?? "greyDark" } : undefined}
            people={peopleOf(entry)}
            onPress={() => open(entry)}
          />
        )}
      />
      {isOwn && (
        <FloatingButton iconName="add" label="Tambah Kegiatan" onPress={() => navigation.navigate("event_form")} />
      )}
    </DayPage>
  );
}

const fills: Record<string, Color | undefined> = { umum: "info", musyawarah: "warning", mengaji: "success" };

const peopleOf = (entry: Entry) =>
  entry.school_name
    ? `${BRANCH_STUDENT_TYPE} ${entry.school_name}`
    : (classOf(entry) ?? `Seluruh ${BRANCH_STUDENT_TYPE}`);

import { useState } from "react";
import { WholeList } from "../../../components/list/WholeList";
import { Button } from "../../../components/look/Button";
import { Divider } from "../../../components/look/Divider";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import { MenuButton } from "../../../components/page/MenuButton";
import { push } from "../../../core/navigation";
import { useList, useQuery } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import {
  type AttendanceRow,
  lessonAttendance,
  type ScheduleItem,
  StudentItem,
  teachingSchedule,
} from "../../evaluation";
import { unopenedScreens } from "../unopened";

/** Today's lessons of the user, until they have screens of their own. */
export default function Lesson() {
  const [chosen, setChosen] = useState(0);
  const read = useList(teachingSchedule(formatDateTime(new Date(), "dddd")));
  return (
    <Loaded<ScheduleItem[]> read={read}>
      {(lessons) => (
        <Container>
          <Box flexDirection="row" gap="s" padding="s">
            {lessons.map(({ id, class_level_name, class_name }, place) => (
              <Button
                key={id}
                label={`${class_level_name}-${class_name}`}
                secondary={place !== chosen}
                onPress={() => setChosen(place)}
                containerStyle={{ flex: 1 }}
              />
            ))}
          </Box>
          {lessons[chosen] && <Pupils key={chosen} lesson={lessons[chosen]} />}
        </Container>
      )}
    </Loaded>
  );
}

const modes = { attendance: "Mark", evaluation: "Evaluate" } as const;

/** What is marked here stays here. */
function Pupils({ lesson }: { lesson: ScheduleItem }) {
  const [selectedDate] = useState(() => new Date());
  const [mode, setMode] = useState<keyof typeof modes>("attendance");
  const [marks, setMarks] = useState<Record<string, Partial<AttendanceRow>>>({});
  const read = useQuery(lessonAttendance({ schedule: lesson, selectedDate }));
  const [first] = read.data?.attendance_students ?? [];
  const mark = (id: AttendanceRow["id"], part: Partial<AttendanceRow>) =>
    setMarks((before) => ({ ...before, [id]: { ...before[id], ...part } }));
  return (
    <>
      <Box flexDirection="row" gap="s" padding="s">
        {(Object.keys(modes) as (keyof typeof modes)[]).map((one) => (
          <Button key={one} label={modes[one]} secondary={one !== mode} onPress={() => setMode(one)} />
        ))}
        <MainButton
          label="Jurnal Penilaian Harian"
          onPress={() =>
            push("attendance", { screen: "jurnal-penilaian-harian", params: { schedule: lesson, selectedDate } })
          }
          containerStyle={{ flex: 1 }}
        />
        {first && (
          <Box justifyContent="center">
            <MenuButton label="Other screens" choices={unopenedScreens(first, lesson)} />
          </Box>
        )}
      </Box>
      <WholeList
        read={{ ...read, data: read.data?.attendance_students }}
        extraData={[marks, mode]}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <StudentItem
            data={marks[item.id] ? { ...item, ...marks[item.id] } : item}
            lesson={lesson}
            day={selectedDate}
            mode={mode}
            onUpdateAttendance={(id, attendance) => mark(id, { attendance })}
            onUpdateNote={(id, notes) => mark(id, { notes })}
          />
        )}
        ItemSeparatorComponent={Divider}
      />
    </>
  );
}

import { useState } from "react";
import { WholeList } from "../../../components/list/WholeList";
import { Divider } from "../../../components/look/Divider";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { useDay } from "../../../core/today";
import { useReturn } from "../../../core/useReturn";
import { dayOf, formatDateTime } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import { StudentClassFilter } from "../../students";
import { DayPage } from "../DayPage";
import type { PicketLesson, PicketSchool } from "../records";
import { lessonsOn } from "../requests";
import { hoursOf, roomOf, SessionRow } from "../SessionRow";

function checkedBy({ course_daily_reports }: PicketLesson) {
  const [report] = course_daily_reports ?? [];
  if (!report) return undefined;
  const moment = formatDateTime(report.created_on, "dddd, DD-MM-YYYY HH:mm");
  return withDashes`Telah di cek oleh ${report.picket_user_name} \npada ${moment}`;
}

/** A school's lessons on one day. A tap on a lesson opens the page where the officer checks it. */
export default function LessonList({ route: { params }, navigation }: ScreenProps<{ data: PicketSchool }>) {
  const { school_id } = params.data;
  const [day, setDay] = useDay();
  const [room, setRoom] = useState<number>();
  const call = lessonsOn(day, school_id, room);
  const read = useList(call);
  useReturn(call.name);
  return (
    <DayPage
      day={day}
      setDay={setDay}
      filter={<StudentClassFilter schoolId={school_id} selected={room} setSelected={setRoom} />}
    >
      <WholeList
        read={read}
        renderItem={({ item: lesson }) => (
          <SessionRow
            title={lesson.course?.name ?? lesson.program?.name}
            school={lesson.course?.school_name ?? lesson.school_name}
            teacher={lesson.instructor_name}
            room={roomOf(lesson)}
            time={hoursOf(lesson)}
            note={checkedBy(lesson)}
            onPress={() => navigation.navigate("class_checking_detail", { data: lesson, date: dayOf(day) })}
          />
        )}
        ItemSeparatorComponent={Divider}
        emptyMessage="Kelas tidak ditemukan."
      />
    </DayPage>
  );
}

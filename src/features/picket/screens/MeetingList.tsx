import { WholeList } from "../../../components/list/WholeList";
import { Divider } from "../../../components/look/Divider";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { useDay } from "../../../core/today";
import { dayOf } from "../../../helpers/dates";
import { DayPage } from "../DayPage";
import type { PicketSchool } from "../records";
import { meetingsOn } from "../requests";
import { hoursOf, SessionRow } from "../SessionRow";

/** The meetings of a school's programmes on one day. A tap on a meeting opens the page where the officer checks it. */
export default function MeetingList({ route: { params }, navigation }: ScreenProps<{ data: PicketSchool }>) {
  const [day, setDay] = useDay();
  const read = useList(meetingsOn(day, params.data.school_id));
  return (
    <DayPage day={day} setDay={setDay}>
      <WholeList
        read={read}
        renderItem={({ item: meeting }) => (
          <SessionRow
            title={meeting.program?.name}
            school={meeting.school_name}
            time={hoursOf(meeting)}
            onPress={() => navigation.navigate("program_checking_detail", { data: meeting, date: dayOf(day) })}
          />
        )}
        ItemSeparatorComponent={Divider}
        emptyMessage="Program tidak ditemukan"
      />
    </DayPage>
  );
}

import { WholeList } from "../../../components/list/WholeList";
import { Divider } from "../../../components/look/Divider";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { inks } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import type { ScheduleParams } from "../records";
import { attendanceHistory } from "../requests";

/** The days on which the attendance of a lesson was saved. */
export default function AttendanceHistory({ route: { params }, navigation }: ScreenProps<ScheduleParams>) {
  const { item, selectedDate } = params;
  const read = useList({ ...attendanceHistory(item), showError: false });
  const open = (selectedDate: Date | string) =>
    navigation.navigate("participant", { item, selectedDate, type: "attendance", role: "teacher" });
  return (
    <Container>
      <WholeList
        read={read}
        renderItem={({ item: { attendance_code, activity_date, academic_period_name, ...room } }) => (
          <Row
            title={attendance_code}
            titleVariant="bigbold"
            lines={[
              withDashes`${formatDateTime(activity_date, "ddd, DD MMMM")} - Tahun Ajaran ${academic_period_name?.toUpperCase()}`,
              withDashes`Kelas ${room.class_level_name}-${room.class_name}`,
            ]}
            right={<Icons.Feather name="chevron-right" size={20} color={inks.text} />}
            onPress={() => open(activity_date)}
          />
        )}
        ItemSeparatorComponent={Divider}
        emptyMessage="Tidak ada kegiatan."
      />
      <FloatingButton iconName="add" label="Absensi" onPress={() => open(selectedDate)} />
    </Container>
  );
}

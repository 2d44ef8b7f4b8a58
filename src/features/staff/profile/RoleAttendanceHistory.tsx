import { LatestBlock } from "../../../components/list/LatestBlock";
import { navigate } from "../../../core/navigation";
import { CheckinRow } from "../CheckinRow";
import { attendanceOf } from "../requests";

interface RoleAttendanceHistoryProps {
  /** The role or, for an employee, the name of their work. */
  type: string;
  /** The id of the user's record in a teaching role. */
  id?: number | string;
}

/** The user's latest check-ins. */
export const RoleAttendanceHistory = ({ type, id }: RoleAttendanceHistoryProps) => (
  <LatestBlock
    title="Riwayat Absensi"
    onAll={() => navigate("academics", { screen: "general_checkin_history", params: { id: String(id ?? ""), type } })}
    query={attendanceOf(type, id).latest}
    renderItem={(day) => <CheckinRow day={day} />}
    emptyMessage="Belum Ada Riwayat Absensi"
  />
);

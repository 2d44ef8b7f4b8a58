import { useState } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { StatePage } from "../../../components/page/StatePage";
import { useQuery } from "../../../core/queries";
import { useToday } from "../../../core/today";
import { useLeave } from "../../../core/useLeave";
import { dayOf } from "../../../helpers/dates";
import { CheckIn } from "../checkin/CheckIn";
import { CheckOut } from "../checkin/CheckOut";
import { lecturerDay } from "../requests";

/** A lecturer's check-in and then the check-out of the day, which an administrator may have to approve. */
export default function LecturerCheckin({ navigation }: ScreenProps) {
  // The request names no day, so the day is in the key: yesterday's check-in would stay if today's didn't load.
  const keys = dayOf(useToday());
  const { data: day } = useQuery({ ...lecturerDay(), keys, showError: false });
  const [again, setAgain] = useState(false);
  const leave = useLeave();
  const close = () => leave(navigation.goBack);
  if (!day?.start) return <CheckIn onDone={close} />;

  const { end_status: status, end_remarks } = day;
  if (!again && status === "waiting_approval")
    return (
      <StatePage animation="waiting" title="Proses Absensi" text="Mohon tunggu, absensi anda sedang dalam proses" />
    );
  if (!again && status === "rejected")
    return (
      <StatePage
        animation="rejected"
        title="Absensi ditolak"
        text={end_remarks}
        button={{ label: "Checkout Ulang", onPress: () => setAgain(true), containerStyle: { marginTop: "m" } }}
      />
    );
  return <CheckOut day={day} onDone={close} />;
}

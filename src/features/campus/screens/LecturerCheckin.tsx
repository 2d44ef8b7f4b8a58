import { useState } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { StatePage } from "../../../components/page/StatePage";
import { useQuery } from "../../../core/queries";
import { useLeave } from "../../../core/useLeave";
import { CheckIn } from "../checkin/CheckIn";
import { CheckOut } from "../checkin/CheckOut";
import { lecturerDay } from "../requests";

/** A lecturer's check-in and then the check-out of the day, which an administrator may have to approve. */
export default function LecturerCheckin({ navigation }: ScreenProps) {
  const { data: day } = useQuery({ ...lecturerDay(), showError: false });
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

import { useEffect, useState } from "react";
import { RNTextInput } from "../../../components/form/RNTextInput";
import { AppServices, type GeoPlace } from "../../../core/appServices";
import { showToast } from "../../../core/messages";
import { useSendOnce } from "../../../core/useSendOnce";
import { formatDateTime } from "../../../helpers/dates";
import type { LecturerAttendance } from "../records";
import { lecturerCheckout, lecturerDay } from "../requests";
import { CampusPage } from "./CampusPage";
import { useCampus } from "./useCampus";

/** The place where the lecturer has checked in. */
function usePlaceOfCheckIn({ start_lat, start_long }: LecturerAttendance) {
  const [place, setPlace] = useState<GeoPlace>();
  useEffect(() => {
    let wanted = true;
    const position = { lat: Number(start_lat), long: Number(start_long) };
    AppServices.getGeolocation(position).then((found) => wanted && setPlace(found));
    return () => {
      wanted = false;
    };
  }, [start_lat, start_long]);
  return place;
}

/** The page on which a lecturer checks out. Outside the campus it asks for a reason. */
export function CheckOut({ day, onDone }: { day: LecturerAttendance; onDone: () => void }) {
  const campus = useCampus();
  const place = usePlaceOfCheckIn(day);
  const [reason, setReason] = useState("");
  const [send, isSending] = useSendOnce({ refreshes: [lecturerDay().name] });
  const checkOut = () => {
    showToast("Mohon tunggu ...");
    send(lecturerCheckout(campus.here, campus.inside ? "" : reason), () => {
      showToast("Checkout berhasil");
      onDone();
    });
  };
  return (
    <CampusPage
      campus={campus}
      lecturerPlace={{ caption: `Anda telah checkin pada ${formatDateTime(day.start, "DD MMM YYYY - HH:mm")}`, place }}
      advice="Harap isi alasan karena berada di luar lokasi terlebih dahulu."
      button="Checkout"
      ready={campus.inside || !!reason}
      isSending={isSending}
      onSend={checkOut}
    >
      {!campus.inside && (
        <RNTextInput
          label="Alasan anda"
          placeholder="Masukkan alasan anda berada diluar lokasi kampus"
          value={reason}
          onChangeText={setReason}
          numberOfLines={4}
        />
      )}
    </CampusPage>
  );
}

import { useState } from "react";
import { Animation } from "../../../components/look/Animation";
import { Box } from "../../../core/theme";
import { placeOf } from "../CheckinRow";
import type { CheckinRecord } from "../records";
import { OutsideNotice } from "./OutsideNotice";
import { Reason } from "./Reason";
import { ReportPage } from "./ReportPage";
import { useArea } from "./useArea";
import { useReport } from "./useReport";
import type { Way } from "./ways";

/** Checks the user out at the end of a working day. */
export function CheckOut({ way, day }: { way: Way; day: CheckinRecord }) {
  const [reason, setReason] = useState("");
  const start = { lat: day.start_lat, long: day.start_long, max_radius: placeOf(day)?.max_radius };
  const area = useArea(way.explained ? start : undefined, way.margin);
  const report = useReport(way);
  const away = area.standing?.inside === false;
  return (
    <ReportPage
      {...{ area, report }}
      button="Checkout"
      ready={!away || !!reason}
      onSend={() => report.checkOut(way.home ? undefined : { end_remarks: away ? reason : "" })}
      onRefresh={area.locate}
    >
      {away ? (
        <>
          <OutsideNotice text={way.outside("")} onRefresh={area.locate} />
          <Reason value={reason} onChange={setReason} placeholder="Masukkan alasan anda berada diluar lokasi kampus" />
        </>
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Animation name="logout" width="60%" />
        </Box>
      )}
    </ReportPage>
  );
}

import { useState } from "react";
import { RadioButton } from "../../../components/form/RadioButton";
import { Spinner } from "../../../components/look/Spinner";
import { showToast } from "../../../core/messages";
import { refresh, useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useNewDay } from "../../../core/today";
import type { CheckinPlace } from "../records";
import { Choice } from "./Choice";
import { OutsideNotice } from "./OutsideNotice";
import { Reason } from "./Reason";
import { ReportPage } from "./ReportPage";
import { placesAt, type School, schoolOf, schoolsFor } from "./requests";
import { Selfie } from "./Selfie";
import { useArea } from "./useArea";
import { useReport } from "./useReport";
import type { Way } from "./ways";

/** Checks the user in for a working day, at a place of a school or at home. */
export function CheckIn({ way }: { way: Way }) {
  const [school, setSchool] = useState<School>();
  const [place, setPlace] = useState<CheckinPlace>();
  const [atHome, setAtHome] = useState(false);
  const [reason, setReason] = useState("");
  const [selfie, setSelfie] = useState("");
  useNewDay(() => setSelfie(""));
  const area = useArea(place, way.margin);
  const report = useReport(way);
  const schools = useList(schoolsFor(way.type));
  const places = useList({ ...placesAt(school?.id), enabled: !!school });

  const workAt = (home: boolean) => {
    if (home === atHome) return;
    setAtHome(home);
    setPlace(undefined);
    setReason("");
  };
  const send = () => {
    const more = { wfh_notes: reason, type: atHome ? "wfh" : "wfo", school_id: school?.id };
    const choice = { ...(way.home && more), selfie, place_id: place?.id };
    report.checkIn(choice, `${place?.name ?? ""} ${school?.name}`);
  };
  const allowed = atHome ? !!school : !!area.standing?.inside;
  return (
    <ReportPage
      {...{ area, report }}
      button="Checkin"
      ready={allowed && !!selfie && (!atHome || !!reason)}
      onSend={send}
      onRefresh={() => {
        refresh(schoolsFor(way.type).name);
        area.locate();
      }}
    >
      <Choice
        label="Pilih Sekolah"
        invitation="Klik untuk memilih sekolah"
        read={{ ...schools, data: schools.data?.map(schoolOf) }}
        chosen={school}
        onChoose={(chosen) => {
          setSchool(chosen);
          setPlace(undefined);
        }}
      />
      {way.home && (
        <Box>
          <Text variant="subtitle_2">Tipe Checkin</Text>
          <RadioButton title="Bekerja di sekolah" active={!atHome} onPress={() => workAt(false)} textTransform="none" />
          <RadioButton title="Bekerja di rumah" active={atHome} onPress={() => workAt(true)} textTransform="none" />
        </Box>
      )}
      {atHome ? (
        <Reason value={reason} onChange={setReason} placeholder="Masukkan alasan anda bekerja di rumah" />
      ) : (
        <Choice
          label="Pilih Lokasi"
          invitation="Klik untuk memilih lokasi"
          read={places}
          chosen={place}
          onChoose={setPlace}
          obstacle={school ? undefined : () => showToast("Pilih Sekolah terlebih dahulu", { colorVariant: "info" })}
        />
      )}
      {place && !area.standing && !area.errorMessage && <Spinner />}
      {area.standing?.inside === false && (
        <OutsideNotice text={way.outside(`${area.standing.beyond} meter`)} onRefresh={area.locate} />
      )}
      {allowed && <Selfie photo={selfie} onChange={setSelfie} />}
    </ReportPage>
  );
}

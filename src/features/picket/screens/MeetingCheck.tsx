import { useState } from "react";
import { SelectField } from "../../../components/form/SelectField";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { useList } from "../../../core/queries";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { useSendFirst } from "../../../core/useSendFirst";
import { CheckPage } from "../CheckPage";
import type { PicketMeeting, Tutor } from "../records";
import { meetingReport } from "../reports";
import { meetingsOn, newReport, tutorsOf } from "../requests";

interface Params {
  data: PicketMeeting;
  /** The day on which the meeting is held. */
  date: Date | string;
}

/** Where an officer reports who leads a programme's meeting. */
export default function MeetingCheck({ route: { params }, navigation }: ScreenProps<Params>) {
  const { data: meeting, date } = params;
  const { user } = useUser();
  const tutors = useList(tutorsOf(meeting));
  const [tutor, setTutor] = useState<Tutor>();
  const [notes, setNotes] = useState("");
  const dayMeetings = meetingsOn(date, meeting.school_id);
  const reportIn = (meetings?: PicketMeeting[] | null) =>
    (meetings?.find(({ id }) => id === meeting.id) ?? meeting).program_activities?.[0];
  // Read from the list, which also has a report whose reply was lost.
  const report = reportIn(useList({ ...dayMeetings, showError: false }).data);
  const leave = useLeave((!!notes || !!tutor) && !report);
  const [send, isSending] = useSendFirst(dayMeetings, (meetings) => !!reportIn(meetings));
  const save = () => {
    if (!tutor) showToast("Pilih tutor terlebih dahulu.");
    else if (!user) showToast("Pengguna tidak ditemukan.");
    else
      send(newReport("program", meeting, meetingReport(meeting, { tutor, notes, day: date }, user)), () => {
        leave(navigation.goBack);
        showToast(`Laporan Program ${meeting.program_name} berhasil disimpan.`);
      });
  };
  const openPupils = () =>
    navigation.navigate("attendance", {
      screen: "participant",
      params: { item: meeting, type: "attendance", selectedDate: date, role: "staff_picket" },
    });
  return (
    <CheckPage
      day={date}
      officer={report?.picket_officer_name}
      note={notes}
      setNote={setNotes}
      onPupils={openPupils}
      onSave={save}
      isSaving={isSending}
      isFetching={tutors.isFetching}
      onRefresh={tutors.refetch}
    >
      <SelectField
        label="Pilih Tutor"
        options={tutors.data ?? []}
        value={tutor?.name}
        placeholder="Pilih Tutor"
        isChosen={({ tutor_id }) => tutor_id === tutor?.tutor_id}
        onChoose={setTutor}
        read={tutors}
      />
    </CheckPage>
  );
}

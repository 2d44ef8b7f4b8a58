import { useState } from "react";
import { PhotoBox } from "../../../components/capture/PhotoBox";
import { Failed } from "../../../components/page/Failed";
import { showToast } from "../../../core/messages";
import { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useNewDay } from "../../../core/today";
import { useSendFirst } from "../../../core/useSendFirst";
import type { LectureCourse } from "../records";
import { lecturer, lecturerCheckin, lecturerDay } from "../requests";
import { CourseField } from "../StudyFields";
import { CampusPage } from "./CampusPage";
import { useCampus } from "./useCampus";

/** The page on which a lecturer checks in, which is only possible on the campus. */
export function CheckIn({ onDone }: { onDone: () => void }) {
  const campus = useCampus();
  const record = useQuery(lecturer());
  // Lecturers who want to check out see this page, too, if it isn't known that they have checked in.
  const day = useQuery({ ...lecturerDay(), showError: false });
  const failed = [day, record].filter(({ data, error }) => error && data === undefined);
  const retry = () => {
    for (const { refetch } of failed) refetch();
  };
  const [course, setCourse] = useState<LectureCourse>();
  const [selfie, setSelfie] = useState("");
  useNewDay(() => setSelfie(""));
  const [send, isSending] = useSendFirst(lecturerDay(), (day) => !!day?.start);
  const checkIn = () => {
    showToast("Mohon tunggu ...");
    send(lecturerCheckin(campus.here, { selfie, course_id: course?.id }), () => {
      showToast("Checkin berhasil");
      onDone();
    });
  };
  return (
    <CampusPage
      campus={campus}
      lecturerPlace={{ caption: "Lokasi Anda", place: campus.address }}
      button="CheckIn"
      ready={!!selfie && campus.inside}
      isSending={isSending}
      onSend={checkIn}
    >
      {failed[0] && <Failed onRetry={retry} error={failed[0].error} />}
      {!!record.data?.prodi_id && <CourseField major={record.data.prodi_id} course={course} onPick={setCourse} />}
      <Box gap="s">
        <Text variant="caption">Foto Selfi di Lokasi</Text>
        <PhotoBox
          photo={selfie}
          onTake={setSelfie}
          folder="attendance"
          label="Foto Selfi di Lokasi"
          cropping={false}
          style={{ aspectRatio: 1.6 }}
        />
      </Box>
    </CampusPage>
  );
}

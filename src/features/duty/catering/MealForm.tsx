import { useState } from "react";
import { ImageSelecter } from "../../../components/capture/ImageSelecter";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { MainButton } from "../../../components/look/MainButton";
import { ScrollView } from "../../../components/page/ScrollView";
import { useUnsaved } from "../../../components/window/useUnsaved";
import { showToast } from "../../../core/messages";
import { useNewDay } from "../../../core/today";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { dayOf } from "../../../helpers/dates";
import { Notes, Outcome } from "../outcome";
import { type Report, reportBody } from "../report";
import { newRecord } from "../requests";

export interface MealStep {
  dormitory: { id: number; name: string };
  key: string;
}

/** Records one step of a dormitory's meal, with a photo as its proof. */
export function MealForm({ step: { dormitory, key }, onClose }: { step: MealStep; onClose: () => void }) {
  const { user } = useUser();
  const [report, setReport] = useState<Report>({ status: 1, status_type: key, status_remarks: "", photo: "" });
  useUnsaved(report);
  const change = (part: Partial<Report>) => setReport((before) => ({ ...before, ...part }));
  // The report is about the day on which it is sent. A photo of yesterday's meal proves nothing about that.
  useNewDay(() => change({ photo: "" }));
  const [send, { isLoading }] = useCreate({
    ...newRecord("catering"),
    refreshes: ["catering_histories"],
    onSuccess: onClose,
  });
  const save = () => {
    if (!report.photo) return showToast("Harap ambil foto untuk melanjutkan");
    if (!report.status && !report.status_remarks) return showToast("Harap isi catatan");
    send({ body: { ...reportBody(user, report, dormitory), today: dayOf() } });
  };
  return (
    <>
      <ScrollView saving={isLoading} style={{ flexGrow: 0, flexShrink: 1 }}>
        <ImageSelecter
          placeholder="Ambil Foto"
          type="camera"
          maxImages={1}
          selectedImages={report.photo ? [report.photo] : []}
          setSelectedImages={([photo = ""]) => change({ photo })}
        />
        <Outcome status={report.status} onChange={(status) => change({ status })} />
        <Notes
          value={report.status_remarks}
          onChange={(status_remarks) => change({ status_remarks })}
          required={!report.status}
        />
      </ScrollView>
      <ButtonRow>
        <Button label="Batalkan" secondary textColor="danger" onPress={onClose} />
        <MainButton label="Simpan" loading={isLoading} onPress={save} />
      </ButtonRow>
    </>
  );
}

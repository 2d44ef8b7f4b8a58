import { useRef, useState } from "react";
import { RadioFormInput } from "../../../components/form/RadioFormInput";
import { TextInput } from "../../../components/form/TextInput";
import { MainButton } from "../../../components/look/MainButton";
import type { AttendanceStatus } from "../../../core/attendance";
import { showToast } from "../../../core/messages";
import { BRANCH_STUDENT_ID_TYPE } from "../../../settings/app";

interface NumberFormProps {
  /**
   * The statuses to choose from, the first of which is chosen by default. Without them the form asks only for the
   * number.
   */
  options?: { value: AttendanceStatus; label: string }[];
  label?: string;
  loading?: boolean;
  /** `clear` is to be called once the pupil was saved: it empties the form for the next one. */
  onSubmit: (nis: string, status: AttendanceStatus, clear: () => void) => void;
}

/** Asks for a pupil's number and attendance status. */
export function NumberForm({ options = [], label = "Tambah", loading, onSubmit }: NumberFormProps) {
  const [nis, setNumber] = useState("");
  const [status, setStatus] = useState(options[0]?.value ?? "present");
  /**
   * Whether the user has chosen a status since the last submit. Then that status is meant for the next pupil, and
   * stays.
   */
  const isChosen = useRef(false);
  const choose = (value: string) => {
    isChosen.current = true;
    setStatus(value as AttendanceStatus);
  };
  // On a slow connection the user may have typed the next pupil's number already. Then that stays.
  const clear = (sent: string) => {
    setNumber((now) => (now === sent ? "" : now));
    if (!isChosen.current) setStatus(options[0]?.value ?? "present");
  };
  const submit = () => {
    if (!nis) return showToast(`${BRANCH_STUDENT_ID_TYPE} tidak boleh kosong`);
    isChosen.current = false;
    onSubmit(nis, status, () => clear(nis));
  };
  return (
    <>
      <TextInput
        title={`Nomor ${BRANCH_STUDENT_ID_TYPE}`}
        placeholder={`Masukkan nomor ${BRANCH_STUDENT_ID_TYPE}`}
        number
        bordered
        value={nis}
        onChangeText={setNumber}
      />
      {options.length > 0 && (
        <RadioFormInput label="Status" options={options} outerValue={status} setOuterValue={choose} />
      )}
      <MainButton label={label} loading={loading} onPress={submit} />
    </>
  );
}

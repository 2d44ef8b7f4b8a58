import { useRef, useState } from "react";
import { RadioFormInput } from "../../../components/form/RadioFormInput";
import { TextInput } from "../../../components/form/TextInput";
import { MainButton } from "../../../components/look/MainButton";
import type { AttendanceStatus } from "../../../core/attendance";
import { showToast } from "../../../core/messages";
import { BRANCH_STUDENT_ID_TYPE } from "../../../settings/app";

interface NumberFormProps {
  /** The first one is chosen at first. Without any, only the number is asked for. */
  options?: { value: AttendanceStatus; label: string }[];
  label?: string;
  loading?: boolean;
  /** `clear` makes the form ready for the next pupil. */
  onSubmit: (nis: string, status: AttendanceStatus, clear: () => void) => void;
}

/** A pupil by number, and how they were there. */
export function NumberForm({ options = [], label = "Tambah", loading, onSubmit }: NumberFormProps) {
  const [nis, setNumber] = useState("");
  const [status, setStatus] = useState(options[0]?.value ?? "present");
  /** Whether it was chosen for the next pupil. */
  const isChosen = useRef(false);
  const choose = (value: string) => {
    isChosen.current = true;
    setStatus(value as AttendanceStatus);
  };
  // On a slow line the next pupil may be typed already.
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

import { RNBottomModal } from "../../../components/window/BottomModal";
import type { AttendanceStatus } from "../../../core/attendance";
import { BRANCH_STUDENT_ID_TYPE } from "../../../settings/app";
import { NumberForm } from "../marking/NumberForm";
import { statuses, wordOf } from "./statuses";

interface AttendanceWithNISProps {
  open: boolean;
  onClose: () => void;
  onSubmit: (nis: string, status: AttendanceStatus) => void;
}

const options = statuses.map((value) => ({ value, label: wordOf(value) }));

/** A sheet that adds a pupil by their number (NIS). */
export const AttendanceWithNIS = ({ open, onClose, onSubmit }: AttendanceWithNISProps) => (
  <RNBottomModal
    isVisible={open}
    onDismiss={onClose}
    title={`Tambah peserta dengan ${BRANCH_STUDENT_ID_TYPE}`}
    height="auto"
  >
    <NumberForm
      options={options}
      onSubmit={(nis, status, clear) => {
        onSubmit(nis, status);
        clear();
        onClose();
      }}
    />
  </RNBottomModal>
);

import { closeAlert, showAlert } from "../../../core/messages";
import { formatDateTime } from "../../../helpers/dates";
import { titleOf } from "../day/entries";
import type { Meeting } from "./body";

/** Warns the user before attendance is saved: the service then deletes the absent pupils' scores of that lesson. */
export const askToSave = (save: () => void, cancel?: () => void): void =>
  void showAlert({
    alertType: "warning",
    title: "Peringatan",
    message: "Siswa yang tidak hadir, Penilaian Harian akan dihapus.",
    btnLabel: "Lanjutkan",
    leftBtnLabel: "Batal",
    onPress: () => {
      closeAlert();
      save();
    },
    onDismiss: cancel,
    onBack: () => {
      closeAlert();
      cancel?.();
    },
  });

export const tellSaved = ({ item, selectedDate }: Meeting): void =>
  void showAlert({
    alertType: "success",
    title: "Absensi berhasil disimpan !!!",
    message: `Anda telah melakukan absensi ${titleOf(item)} pada ${formatDateTime(selectedDate, "DD MMMM YYYY , HH:mm")}`,
    btnLabel: "Selesai",
  });

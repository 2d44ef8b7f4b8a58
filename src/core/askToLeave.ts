import { type AlertOptions, closeAlert, showAlert } from "./messages";

/**
 * Asks before the user leaves a screen on which they have typed something. `stay` is the label for staying. Gives a
 * function that closes the question.
 */
export const askToLeave = (stay: string, leave: () => void, more?: AlertOptions) =>
  showAlert({
    alertType: "warning",
    title: "Anda yakin ingin keluar ?",
    message: "Semua data yang Anda isi tidak akan tersimpan !",
    leftBtnLabel: "Keluar",
    onDismiss: leave,
    btnLabel: stay,
    onPress: closeAlert,
    ...more,
  });

import { closeAlert, showAlert } from "../../core/messages";

/** Asks before something is deleted; the answer that keeps it is the one that stands out. */
export const askRemoval = (title: string, message: string, remove: () => void): void =>
  showAlert({
    ...{ alertType: "warning", title, message },
    leftBtnLabel: "Hapus",
    onDismiss: remove,
    btnLabel: "Batal",
    onPress: closeAlert,
  });

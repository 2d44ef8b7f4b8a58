import { closeAlert, showAlert } from "../../core/messages";

/** Asks before something is deleted. The button that stands out is the one that deletes nothing. */
export const askRemoval = (title: string, message: string, remove: () => void) =>
  showAlert({
    ...{ alertType: "warning", title, message },
    leftBtnLabel: "Hapus",
    onDismiss: remove,
    btnLabel: "Batal",
    onPress: closeAlert,
  });

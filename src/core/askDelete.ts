import { closeAlert, showAlert } from "./messages";

interface Deletion {
  /** What will be deleted, such as "Peserta Siti". The usual message names it. */
  what?: string;
  title?: string;
  message?: string;
  yes?: string;
  no?: string;
  onYes: () => void;
  onNo?: () => void;
}

/** Asks before something is deleted. Either answer closes the question. */
export const askDelete = ({ what, title = "Apakah anda yakin ?", yes = "Hapus", no = "Batal", ...rest }: Deletion) =>
  showAlert({
    alertType: "delete",
    title,
    message: rest.message ?? (what && `${what} akan dihapus. Data yang dihapus tidak dapat dipulihkan.`),
    btnLabel: yes,
    leftBtnLabel: no,
    onPress: () => {
      closeAlert();
      rest.onYes();
    },
    onDismiss: rest.onNo,
    onBack: () => {
      closeAlert();
      rest.onNo?.();
    },
  });

import { hideFloatingToast, showFloatingToast } from "../core/messages";
import { scriptUpdates } from "../device/scriptUpdates";
import { type StoreUpdateStatus, storeUpdate } from "../device/storeUpdate";

/** An update comes from the store, or it is a newer script, which the application loads by itself. */
type UpdateKind = "store" | "script";

const availableIn = (source: { isAvailable: () => Promise<boolean> }) =>
  source.isAvailable().catch((error) => {
    console.warn("[update]", error);
    return false;
  });
export const checkForPlaystoreUpdates = () => availableIn(storeUpdate);
export const checkForUpdates = () => availableIn(scriptUpdates);

const tell = (text1: string) => showFloatingToast({ type: "info", text1 });
const withRestart = { customButton: { title: "Restart", onPress: () => void scriptUpdates.restart() } };

const storeTexts: Record<StoreUpdateStatus, string> = {
  updateDownloaded: "Menginstall update.",
  updateCompleted: "Aplikasi sudah terupdate.",
  updateCancelled: "Pembaruan dibatalkan oleh pengguna.",
};
export const onStatusPlaystoreUpdate = (status: StoreUpdateStatus) => tell(storeTexts[status]);

/** `progress` goes from 0 to 1. */
export function updateDownloadDidProgress(progress: number): void {
  const percent = Math.round(progress * 100);
  if (percent >= 100) return;
  showFloatingToast({
    type: "info",
    text1: `Mendownload update (${percent}%)`,
    text2: "Mohon untuk tidak menutup aplikasi.",
    props: { showCloseButton: false },
  });
}

let download: Promise<boolean> | undefined;
let watched = false;

/** Only one download runs at a time. If the update is already loading quietly, the user waits for that download. */
function downloadScript(): Promise<boolean> {
  download ??= scriptUpdates
    .download((progress) => watched && updateDownloadDidProgress(progress))
    .finally(() => {
      download = undefined;
      watched = false;
    });
  return download;
}

async function updateScript(): Promise<void> {
  watched = true;
  tell("Mendownload update.");
  try {
    if (!(await downloadScript())) return tell("Aplikasi sudah terupdate.");
    showFloatingToast({
      type: "success",
      text1: "Update Berhasil.",
      text2: "Pembaruan akan diterapkan saat restart.",
      autoHide: false,
      props: withRestart,
    });
  } catch {
    showFloatingToast({
      type: "error",
      text1: "Kesalahan pembaruan, harap mulai ulang aplikasi!.",
      autoHide: false,
      props: withRestart,
    });
  }
}

async function updateFromStore(): Promise<void> {
  const started = await storeUpdate.start(onStatusPlaystoreUpdate).catch((error) => {
    console.warn("[error-startUpdating]", error);
    return false;
  });
  if (!started) showFloatingToast({ type: "error", text1: "Gagal memperbarui" });
}

export const runUpdate = (kind: UpdateKind): Promise<void> => (kind === "store" ? updateFromStore() : updateScript());

/** Offers a newer version when the application starts. A newer script is loaded even if the user declines. */
export async function handleInAppUpdate(): Promise<void> {
  const store = await checkForPlaystoreUpdates();
  const script = await checkForUpdates();
  if (!store && !script) return;
  const accept = () => {
    hideFloatingToast();
    runUpdate(store ? "store" : "script");
  };
  showFloatingToast({
    text1: "Versi baru siap dicoba. Yuk!",
    autoHide: false,
    onHide: () => script && downloadScript().catch((error) => console.warn("[update]", error)),
    props: { showCloseButton: true, customButton: { title: "Update", onPress: accept } },
  });
}

import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { showAlert, showToast } from "../../core/messages";
import { navigate } from "../../core/navigation";
import { shareText } from "../../device/share";

export function invitation(institution: string, appName: string): string {
  const { app_name, playstore } = BRANCH_APP_DATA;
  const alias = appName.toLowerCase() === "lumora" ? "" : `(${appName})`;
  return `Ayo install aplikasi ${app_name} ${alias} dan daftarkan diri anda sebagai pengguna ${institution}\n\n${playstore}`;
}

/** Lets the user invite others to the application. As long as it isn't in the store, a screen says so instead. */
export async function shareApp(institution = BRANCH_APP_DATA.name, appName = BRANCH_APP_DATA.app_name): Promise<void> {
  if (!BRANCH_APP_DATA.released) return navigate("waiting_release");
  try {
    const outcome = await shareText(invitation(institution, appName));
    if (outcome === "copied") showToast("Undangan telah disalin.", { colorVariant: "success" });
  } catch (error) {
    showAlert({ title: (error as Error).message });
  }
}

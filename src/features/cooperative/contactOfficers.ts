import { Linking } from "react-native";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { showToast } from "../../core/messages";
import { store } from "../../core/store";
import { whatsappLink } from "../../device/whatsapp";
import { contacts } from "../../settings/environment";

/** Opens a chat with the cooperative's officers. The greeting calls them "Admin" or "Pengurus". */
export function contactOfficers(whom: "Admin" | "Pengurus"): void {
  const { app_name } = store.getState().main.pesantren ?? BRANCH_APP_DATA;
  const link = whatsappLink(contacts.cooperative, `Assalamualaikum ${whom} ${app_name}`);
  Linking.openURL(link).catch(() => showToast("Harap install WhatsApp."));
}

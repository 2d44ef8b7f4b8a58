import { shareAsync } from "expo-sharing";
import { Platform, Share } from "react-native";
import { copyText } from "./clipboard";
import type { LocalFile } from "./file";

/** Opens the system's share sheet. Fails when there is none. */
export async function shareText(message: string): Promise<"offered" | "copied"> {
  await Share.share({ message });
  return "offered";
}

/**
 * Offers a picture file to other applications; ends when the share sheet has closed. Android sends no text with it, which
 * can be pasted there instead.
 */
export async function sharePicture(
  { uri, type }: Pick<LocalFile, "uri" | "type">,
  title: string,
  text?: string,
): Promise<"offered" | "copied"> {
  if (text && Platform.OS === "ios") {
    await Share.share({ url: uri, message: text }, { subject: title });
    return "offered";
  }
  if (text) await copyText(text);
  await shareAsync(uri, { mimeType: type, dialogTitle: title });
  return text ? "copied" : "offered";
}

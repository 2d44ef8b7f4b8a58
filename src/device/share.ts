import { Share } from "react-native";
import Sheet from "react-native-share";
import type { LocalFile } from "./file";
import { afterSystemWindow } from "./systemWindow";

/** Opens the system's share sheet. Fails when there is none. */
export async function shareText(message: string): Promise<"offered" | "copied"> {
  await afterSystemWindow(Share.share({ message }));
  return "offered";
}

/** Offers a picture file, and words to go with it, to other applications; ends when the share sheet has closed. */
export async function sharePicture(
  { uri, type }: Pick<LocalFile, "uri" | "type">,
  title: string,
  message?: string,
): Promise<"offered" | "copied"> {
  await afterSystemWindow(Sheet.open({ url: uri, type, title, subject: title, message, failOnCancel: false }));
  return "offered";
}

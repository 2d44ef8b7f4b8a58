import { Share } from "react-native";

/** Opens the system's share sheet. Fails when there is none. */
export async function shareText(message: string): Promise<"offered" | "copied"> {
  await Share.share({ message });
  return "offered";
}

import type { DocumentPickerAsset, DocumentPickerOptions } from "expo-document-picker";
import { afterSystemWindow } from "./systemWindow";

export type DocumentOptions = DocumentPickerOptions;
export type PickedDocument = DocumentPickerAsset & { type?: string };

/** The documents that the user chooses; none when they change their mind. */
export async function pickDocuments(options: DocumentOptions): Promise<PickedDocument[]> {
  const { getDocumentAsync } = await import("expo-document-picker");
  const { assets } = await afterSystemWindow(getDocumentAsync(options));
  return (assets ?? []).map((asset) => ({ ...asset, type: asset.mimeType }));
}

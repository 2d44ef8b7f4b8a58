import { Linking } from "react-native";
import { popupImage } from "../../components/look/popupImage";
import { showDocument, showPicture } from "../islami";
import type { StudentRecord } from "./records";

/** A file that is attached to a record. */
export interface RecordFile {
  address: string;
  /** Whether the file is a picture. Any other file is shown as an icon. */
  picture: boolean;
  open: (address: string) => void;
}

const openElsewhere = (address: string) => void Linking.openURL(address).catch(() => {});

/** The file of a checkup, which also names the file's type. */
export function checkupFile({ file_1, file_1_type }: StudentRecord): RecordFile | undefined {
  if (!file_1) return undefined;
  const type = file_1_type ?? "";
  if (type === "doc" || type === "application/pdf") return { address: file_1, picture: false, open: showDocument };
  const picture = !type.includes("/") || type.startsWith("image/");
  return { address: file_1, picture, open: picture ? showPicture : openElsewhere };
}

/** For records that don't name their file's type, since it is always the same. */
const always =
  (kind: Omit<RecordFile, "address">) =>
  ({ file_1 }: StudentRecord): RecordFile | undefined =>
    file_1 ? { address: file_1, ...kind } : undefined;

export const documentFile = always({ picture: false, open: showDocument });
export const photo = always({ picture: true, open: showPicture });
export const certificate = always({ picture: true, open: popupImage });

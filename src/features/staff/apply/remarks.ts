import type { Kind } from "../../../components/look/tone";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { formatDateTime } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import { getProfessionName } from "../../roles";
import type { Decision, PlaceDecision } from "./records";

export const placeNameOf = ({ school_name, dormitory_name, building_name }: PlaceDecision): string =>
  school_name ?? dormitory_name ?? building_name ?? "";

interface Remarks {
  title: string;
  message: string;
  type: Kind;
}

/** The message to the user about a decision or, if they haven't applied yet, about how to apply. */
export function remarksOf(role: string, place: string, entry: Decision = {}): Remarks {
  const { decision, decision_remarks, decision_admin_name, created_on } = entry;
  const name = getProfessionName(role);
  const date = formatDateTime(created_on, "DD MMMM YYYY");
  switch (decision) {
    case "waiting":
      return {
        title: "Verifikasi sedang di proses",
        message: `Anda telah mengirim permintaan Verifikasi sebagai ${name} di ${place} pada ${date}.`,
        type: "warning",
      };
    case "rejected":
      return {
        title: "Verifikasi anda ditolak",
        message: withDashes`Verifikasi anda ditolak sebagai ${name} di ${place} ditolak oleh ${decision_admin_name} dengan alasan "${decision_remarks || "-"}"`,
        type: "danger",
      };
    case "approved":
      return {
        title: "Verifikasi telah disetujui",
        message: withDashes`Anda disetujui sebagai ${name} di ${place} pada ${date} oleh ${decision_admin_name}`,
        type: "success",
      };
    default:
      return {
        title: `Verifikasi diri Anda sebagai ${name}`,
        message: `Setelah mengajukan Verifikasi, harap menghubungi Admin ${BRANCH_APP_DATA.app_name} untuk mempercepat proses Verifikasi.`,
        type: "warning",
      };
  }
}

import type { User } from "../../../core/records";
import type { LaundryCloth } from "../records";
import { type Report, reportBody } from "../report";

/** Replaces what the garment's own record says of its owner and its label. Empty fields replace nothing. */
export type Owner = Partial<Record<"cloth_id" | "cloth_code" | "student_id" | "student_name", number | string>>;

export const washingBody = (
  user: User | undefined,
  cloth: LaundryCloth,
  report: Report,
  room?: number,
  owner: Owner = {},
) => ({
  ...reportBody(user, report),
  madrasa_id: null,
  madrasa_name: null,
  cloth_id: owner.cloth_id || cloth.id,
  cloth_code: owner.cloth_code || cloth.code,
  student_id: owner.student_id || cloth.student_id,
  student_name: owner.student_name || cloth.student_name,
  ...(room && { laundry_room: room }),
});

/** The first thing that the form of a step still lacks, in words. */
export function obstacleOf({ status_type, photo, status, status_remarks }: Report): string | undefined {
  if (status_type === "washed" && !photo) return "Harap isi foto Bukti Laundry";
  return status || status_remarks ? undefined : "Harap isi catatan";
}

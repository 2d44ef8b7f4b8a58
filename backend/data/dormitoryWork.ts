/** What the dormitories' staff record: meals, drives and laundry. */
import type { CateringRecord, LaundryCloth, LaundryRecord, ShuttleRun } from "../../src/features/duty/records";

/** A record with its author's user id and its day ("YYYY-MM-DD"). */
type Recorded<Kind> = Kind & { staff: number; date: string };
export type MealRecord = Recorded<CateringRecord> & { status_logs: object[] };
export type RunRecord = Recorded<ShuttleRun>;
export type WashingRecord = Recorded<LaundryRecord> & { student: number };

export const laundryRooms = ["Ruang Cuci", "Ruang Setrika"].map((name, index) => ({ id: index + 1, name }));

const wardrobe = [
  ["atasan", "baju koko"],
  ["atasan", "seragam putih"],
  ["bawahan", "sarung"],
];

/** A pupil's clothes in the laundry. Every pupil has the same three. */
export const garmentsOf = ({ id, name }: { id: number; name: string }): LaundryCloth[] =>
  wardrobe.map(([type_group, type_name], index) => ({
    id: id * 10 + index,
    code: `PAKAIAN-${id}-${index + 1}`,
    type_group,
    type_name,
    student_id: id,
    student_name: name,
  }));

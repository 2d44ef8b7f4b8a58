import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { AcademicStudent } from "../../students";
import type { ShuttleStudentEntry } from "../records";
import type { Way } from "./ways";

/** The pupils that the driver has marked, by their ids, in the order of their first marks. */
export type Roll = ReadonlyMap<string, ShuttleStudentEntry>;

export interface Proof {
  photo: string;
  lat: number;
  long: number;
}

export function marked(roll: Roll, student: AcademicStudent, status: string): Roll {
  const { id, name, class_id, class: class_name, dormitory_id, dormitory_name, school_id, school_name } = student;
  return new Map(roll).set(String(id), {
    ...{ id, status, name, class_id, class_name, dormitory_id, dormitory_name, school_id, school_name },
    madrasa_id: null,
    madrasa_name: null,
  });
}

/** Tells the driver that some pupils aren't marked yet. `count` is missing until the list of pupils has loaded. */
export const rollObstacle = (roll: Roll, count?: number): string | undefined =>
  roll.size === count ? undefined : `Harap isi absen semua ${BRANCH_STUDENT_TYPE}`;

interface Gathered {
  roll: Roll;
  count?: number;
  dormitory?: object;
  proof?: Proof;
}

/** The first thing that a run still lacks, in words. */
export function runObstacle({ roll, count, dormitory, proof }: Gathered, { verb }: Way): string | undefined {
  const incomplete = rollObstacle(roll, count);
  if (incomplete) return incomplete;
  if (!dormitory) return `Pilih asrama yg akan anda ${verb}`;
  if (!proof?.photo) return `Harap isi foto bukti ${verb}`;
  return proof.lat && proof.long ? undefined : "Lokasi anda tidak ditemukan, aktifkan gps anda";
}

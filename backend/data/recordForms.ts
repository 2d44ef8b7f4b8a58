/** What staff fill in about pupils. */
import type { User } from "../../src/core/records";
import type { RecordKind } from "./records";

interface RecordForm {
  /** The flags of those who may read and write them. */
  staff: (keyof User)[];
  /** Where the author's id and name stand. */
  author: [id: string, name: string];
  needed: string[];
  optional?: string[];
  /** Moments, and days. */
  moments?: string[];
  days?: string[];
  /** Whether the author decides what guardians learn. */
  publishes?: boolean;
}

const teachers: (keyof User)[] = ["teacher", "teacher_madrasa", "ustadz"];

export const recordForms: Partial<Record<RecordKind, RecordForm>> = {
  permit: {
    staff: [...teachers, "security"],
    author: ["officer_id", "officer_name"],
    needed: ["note", "remarks"],
    moments: ["date_start", "date_end"],
  },
  counseling: {
    staff: ["counsellor"],
    author: ["counsellor_id", "counsellor_name"],
    needed: ["topic", "notes"],
    optional: ["file_1", "file_2", "file_3"],
    moments: ["date_start"],
    publishes: true,
  },
  security: {
    staff: ["security"],
    author: ["security_id", "security_name"],
    needed: ["offense_type", "notes", "penalty"],
    optional: ["image"],
    days: ["date"],
    publishes: true,
  },
  medical: {
    staff: ["paramedics"],
    author: ["doctor_uid", "doctor_name"],
    needed: ["diseases", "notes", "type_checkup"],
    optional: ["diagnose", "medicine_items", "file_1", "file_1_type"],
    moments: ["date_checkup"],
    publishes: true,
  },
  achievement: {
    staff: teachers,
    author: ["teacher_id", "teacher_name"],
    needed: ["title", "notes", "type", "file_1"],
    days: ["date"],
  },
};

/** The forms in which staff write records about pupils. */
import type { User } from "../../src/core/records";
import type { RecordKind } from "./records";

interface RecordForm {
  /** A user with one of these flags may read and write the records. */
  staff: (keyof User)[];
  /** The record's fields for the id and the name of its author. */
  author: [id: string, name: string];
  required: string[];
  optional?: string[];
  /** Required fields that hold a time. */
  moments?: string[];
  /** Required fields that hold a day. */
  days?: string[];
  /** Whether the author decides if guardians may read the record. */
  publishes?: boolean;
}

const teachers: (keyof User)[] = ["teacher", "teacher_madrasa", "ustadz"];

export const recordForms: Partial<Record<RecordKind, RecordForm>> = {
  permit: {
    staff: [...teachers, "security"],
    author: ["officer_id", "officer_name"],
    required: ["note", "remarks"],
    moments: ["date_start", "date_end"],
  },
  counseling: {
    staff: ["counsellor"],
    author: ["counsellor_id", "counsellor_name"],
    required: ["topic", "notes"],
    optional: ["file_1", "file_2", "file_3"],
    moments: ["date_start"],
    publishes: true,
  },
  security: {
    staff: ["security"],
    author: ["security_id", "security_name"],
    required: ["offense_type", "notes", "penalty"],
    optional: ["image"],
    days: ["date"],
    publishes: true,
  },
  medical: {
    staff: ["paramedics"],
    author: ["doctor_uid", "doctor_name"],
    required: ["diseases", "notes", "type_checkup"],
    optional: ["diagnose", "medicine_items", "file_1", "file_1_type"],
    moments: ["date_checkup"],
    publishes: true,
  },
  achievement: {
    staff: teachers,
    author: ["teacher_id", "teacher_name"],
    required: ["title", "notes", "type", "file_1"],
    days: ["date"],
  },
};

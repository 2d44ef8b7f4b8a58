import { refresh } from "../../core/queries";
import type { User } from "../../core/records";
import type { StudentRecord } from "./records";

/** One kind of record that staff write. */
interface WrittenKind {
  /**
   * The names of the reads that show such records: the staff's list about one pupil, the guardian's list and, for some
   * kinds, the list about all pupils and the short list on the staff's overview.
   */
  reads: [list: string, ...others: string[]];
  /** The field with the id of the record's author. Nobody else may change the record. */
  author: keyof StudentRecord;
}

export const writtenKinds = {
  permit: {
    reads: ["perizinanList", "records_permit", "permits", "permits_pending"],
    author: "officer_id",
  },
  counseling: {
    reads: ["konselingList", "records_counseling", "counseling_reports", "last_counseling_report"],
    author: "counsellor_id",
  },
  offense: {
    reads: ["pelangagranList", "records_offense"],
    author: "security_id",
  },
  medical: {
    reads: ["kesehatanList", "records_medical", "medical_reports", "last_medical_report"],
    author: "doctor_uid",
  },
  achievement: {
    reads: ["prestasiList", "records_achievement"],
    author: "teacher_id",
  },
} satisfies Record<string, WrittenKind>;

export type WrittenKindName = keyof typeof writtenKinds;
/** The kinds that counsellors and paramedics write. Their reports can be listed for all pupils, too. */
export type ReportKindName = "counseling" | "medical";

export const isAuthor = (kind: WrittenKindName, record: StudentRecord, user?: User): boolean =>
  !!user && String(record[writtenKinds[kind].author]) === String(user.id);

/** A permit can't be changed any more once a security officer has decided on it. */
export const mayChange = (kind: WrittenKindName, record: StudentRecord, user?: User): boolean =>
  isAuthor(kind, record, user) && (record.approval ?? "pending") === "pending";

export const refreshRecords = (kind: WrittenKindName): void => refresh(...writtenKinds[kind].reads);

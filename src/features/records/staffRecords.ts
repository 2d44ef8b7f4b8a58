import { refresh } from "../../core/queries";
import type { User } from "../../core/records";
import type { StudentRecord } from "./records";

/** How staff keep records of one kind. */
interface WrittenKind {
  /** The reads that show them; the first is that of one student's. */
  reads: [list: string, ...others: string[]];
  /** The field with the id of whoever wrote it. Nobody else may change it. */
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
/** Those whose authors have a list of all that they wrote. */
export type ReportKindName = "counseling" | "medical";

export const isAuthor = (kind: WrittenKindName, record: StudentRecord, user?: User): boolean =>
  !!user && String(record[writtenKinds[kind].author]) === String(user.id);

/** What was decided stays as it was written. */
export const mayChange = (kind: WrittenKindName, record: StudentRecord, user?: User): boolean =>
  isAuthor(kind, record, user) && (record.approval ?? "pending") === "pending";

export const refreshRecords = (kind: WrittenKindName): void => refresh(...writtenKinds[kind].reads);

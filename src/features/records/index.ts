export { Attachment } from "./Attachment";
export { CommentSheet } from "./CommentSheet";
export { PermitPendingSummary } from "./decisions/PermitPendingSummary";
export { type KindName, type RecordKind, recordKinds } from "./kinds";
export { RecordTexts } from "./RecordTexts";
export type { StudentRecord } from "./records";
export { ReportSummary } from "./reports/ReportSummary";
export { studentRecords } from "./requests";

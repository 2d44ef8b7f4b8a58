export { Attachment } from "./Attachment";
export { CommentSheet } from "./CommentSheet";
export { type KindName, type RecordKind, recordKinds } from "./kinds";
export { RecordTexts } from "./RecordTexts";
export type { RecordLine, StudentRecord } from "./records";
export { studentRecords } from "./requests";

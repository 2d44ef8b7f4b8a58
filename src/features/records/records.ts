import type { Color, TextVariant } from "../../core/theme";

type Text = string | null;

/** What staff have written about a student. Each kind of record has some of these fields. */
export interface StudentRecord {
  id: number;
  guardian_reply?: Text;
  notes?: Text;
  /** The address of what is attached. */
  file_1?: Text;
  /** "doc", "img" or, since phones tell it, the file's media type. */
  file_1_type?: Text;

  hospital_name?: Text;
  date_checkup?: Text;
  diseases?: Text;
  /** A light checkup comes without diagnosis, medicine and attachment. */
  diagnose?: Text;
  medicine_items?: Text;
  doctor_name?: Text;

  topic?: Text;
  date_start?: Text;

  note?: Text;
  remarks?: Text;
  approval?: "pending" | "approved" | "rejected";

  offense_type?: Text;
  penalty?: Text;

  title?: Text;
  date?: Text;

  for_subject?: Text;
  by_uname?: Text;
  created_on?: Text;
  status?: Text;
}

/** A text of a record, perhaps after a label that says what it is. */
export interface RecordLine {
  text?: Text;
  label?: string;
  variant?: TextVariant;
  color?: Color;
}

/** By these names the service knows whose reply it is given. */
export type ReplyType = "medical" | "counseling" | "permit" | "security" | "achievement" | "attendance" | "recitation";

export interface GuardianReply {
  id: number;
  type: ReplyType;
  reply: string;
}

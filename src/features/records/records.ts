import type { Flag } from "../../core/records";
import type { Color, TextVariant } from "../../core/theme";

type Text = string | null;

/** What staff have written about a student. Each kind of record has some of these fields. */
export interface StudentRecord {
  id: number;
  student_id?: number;
  student_name?: string;
  student_nis?: string;
  school_name?: string;
  /** 1 where its author lets the guardians know. */
  published?: Flag;
  guardian_reply?: Text;
  notes?: Text;
  /** The address of what is attached. */
  file_1?: Text;
  /** "doc", "img" or, since phones tell it, the file's media type. */
  file_1_type?: Text;
  file_2?: Text;
  file_3?: Text;

  hospital_name?: Text;
  doctor_uid?: number;
  date_checkup?: Text;
  type_checkup?: string;
  diseases?: Text;
  /** A light checkup comes without diagnosis, medicine and attachment. */
  diagnose?: Text;
  medicine_items?: Text;
  doctor_name?: Text;

  counsellor_id?: number;
  counsellor_name?: string;
  topic?: Text;
  date_start?: Text;

  officer_id?: number;
  officer_name?: string;
  note?: Text;
  remarks?: Text;
  date_end?: Text;
  approval?: "pending" | "approved" | "rejected";
  /** Who may come along, and why the security officer has said no. */
  mahram_id?: number | null;
  mahram_name?: Text;
  security_remarks?: Text;

  security_id?: number;
  offense_type?: Text;
  penalty?: Text;
  image?: Text;

  teacher_id?: number;
  type?: string;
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

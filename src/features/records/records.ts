import type { Flag } from "../../core/records";
import type { Color, TextVariant } from "../../core/theme";

type Text = string | null;

/** What staff have written about a pupil. Each kind of record has some of these fields. */
export interface StudentRecord {
  id: number;
  student_id?: number;
  student_name?: string;
  student_nis?: string;
  school_name?: string;
  /** 1 if the guardians are told of the record. */
  published?: Flag;
  guardian_reply?: Text;
  notes?: Text;
  /** The address of the attached file. */
  file_1?: Text;
  /** The type of the attached file: "doc", "img" or a media type such as "video/mp4". */
  file_1_type?: Text;
  file_2?: Text;
  file_3?: Text;

  hospital_name?: Text;
  doctor_uid?: number;
  date_checkup?: Text;
  type_checkup?: string;
  diseases?: Text;
  /** The diagnosis. A light checkup has none, and no medicine or attachment either. */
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
  /** The mahram who comes for a visit: a close relative or foster guardian, who may accompany the pupil. */
  mahram_id?: number | null;
  mahram_name?: Text;
  /** The security officer's note on the decision, such as the reason for a rejection. */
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

/** A text of a record. It can stand after a label that says what the text is. */
export interface RecordLine {
  text?: Text;
  label?: string;
  variant?: TextVariant;
  color?: Color;
}

/** The names by which the service knows on what kind of record a guardian comments. */
export type ReplyType = "medical" | "counseling" | "permit" | "security" | "achievement" | "attendance" | "recitation";

export interface GuardianReply {
  id: number;
  type: ReplyType;
  reply: string;
}

import type { AttendanceStatus } from "../../core/attendance";

/** Typed digits arrive as text, stored numbers as numbers. */
export type Digits = number | string;

/** What is memorised: "Qur'an", "Kitab" or "Ubudiyah". */
export interface RecitationTopic {
  id: number;
  name: string;
}

/** A study group. */
export interface MajlisGroup {
  id: number;
  majlis_name: string;
  topics: { topic_id: number; topic_name: string }[];
}

/** Somebody's place in a study group. */
export interface MajlisStudent {
  id: number;
  student_id?: number;
  student_name: string;
  student_nis?: string;
  student_school_name?: string;
  ustadz_uid?: number | string;
}

/** What a pupil is to recite, and from where on. */
export interface RecitationTarget {
  id: number;
  topic_name: string;
  title: string;
  target_amount?: number;
  kyai_name?: string | null;
  murobbi_name?: string;
  academic_period_name?: string;
  type_id?: number;
  type_name?: string;
  method_id?: number;
  method_name?: string;
  level?: string | null;
  recitation_method?: string;
  starting_juz?: Digits;
  starting_page?: Digits;
  starting_row?: Digits;
  ending_page?: Digits;
  starting_from?: string;
  ending_to?: string;
  remarks?: string | null;
  /** The kitab's title or the name of the ubudiyah. */
  source_name?: string;
}

export interface RecitationStage {
  id: number;
  name: string;
}

export interface RecitationMethod extends RecitationStage {
  total_chapter?: number;
  chapters?: { chapter: number; title?: string; row?: number; page?: number }[];
}

/** What is recited beside the Qur'an. */
export interface Source {
  id: number;
  name: string;
  description?: string;
}

export type Attendance = Extract<AttendanceStatus, "absent" | "excused" | "present" | "sick">;

/** One recitation, or why there was none. */
export interface RecitationProgress {
  id: number;
  recitation_date: string;
  created_on?: string;
  attendance: Attendance;
  notes?: string | null;
  murobbi_name?: string;
  guardian_reply?: string | null;
  surah?: string | null;
  last_ayah?: Digits;
  last_juz?: Digits;
  page_from?: Digits;
  page_to?: Digits;
  total_juz?: Digits;
  total_row?: Digits;
  recitation_session_id?: number;
  kitab_bab?: Digits;
  kitab_ayah?: string;
  text_from?: string;
  text_to?: string;
}

/** Who is looking: it chooses the requests and the words, never who may change something. */
export type UserType = "murobbi" | "ustadz" | "teacher" | "parent";

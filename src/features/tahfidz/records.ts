/**
 * The words of this feature. An ustadz is a teacher of religion, who listens to the pupils of a study group (majelis).
 * They recite the Qur'an, which has 30 parts (juz), a classical book (kitab), or the words of acts of worship
 * (ubudiyah). The ustadz sets each pupil targets, and writes down each recitation as an entry.
 */
import type { AttendanceStatus } from "../../core/attendance";

/** A number as the service sends it, or the digits that the user has typed. */
export type Digits = number | string;

/** What is memorised: "Qur'an", "Kitab" or "Ubudiyah". */
export interface RecitationTopic {
  id: number;
  name: string;
}

/** A study group (majelis), with the topics that it teaches. */
export interface MajlisGroup {
  id: number;
  majlis_name: string;
  topics: { topic_id: number; topic_name: string }[];
}

/** A pupil's membership in a study group. `id` is that of the membership. */
export interface MajlisStudent {
  id: number;
  student_id?: number;
  student_name: string;
  student_nis?: string;
  student_school_name?: string;
  ustadz_uid?: number | string;
}

/** What a pupil has to recite, and from where on. */
export interface RecitationTarget {
  id: number;
  topic_name: string;
  title: string;
  target_amount?: number;
  /** Who guides the pupil, if that is not the ustadz. */
  kyai_name?: string | null;
  /** The ustadz. */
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

/** A stage in learning the Qur'an, such as reading ("Membaca") or memorising ("Menghafal"). */
export interface RecitationStage {
  id: number;
  name: string;
}

/** A method of learning to read the Qur'an. Its chapters are the volumes of a book. */
export interface RecitationMethod extends RecitationStage {
  total_chapter?: number;
  chapters?: { chapter: number; title?: string; row?: number; page?: number }[];
}

/** A kitab or an ubudiyah from which pupils recite. */
export interface Source {
  id: number;
  name: string;
  description?: string;
}

export type Attendance = Extract<AttendanceStatus, "absent" | "excused" | "present" | "sick">;

/** An entry: what a pupil has recited on a day, or why they haven't. */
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

/**
 * The user's role, which decides what the pages ask the service for. It doesn't tell whether the user may change a
 * pupil's targets and entries: only the pupil's own ustadz may.
 */
export type UserType = "murobbi" | "ustadz" | "teacher" | "parent";

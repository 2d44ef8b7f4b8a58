/** Pupils as the service for guardians sends them. */
import type { Flag } from "../../core/records";
import type { Enrolment } from "./directory";

/** The account behind a pupil's card, with everything that a payment for the pupil needs. */
export interface StudentAccount {
  account_student: number;
  account_holder: string;
  account_nis?: string;
  account_no?: string;
  /** Empty while the pupil has no card. */
  account_institution?: string;
  account_school_id?: number;
  account_school_name?: string;
  account_school_level?: string;
}

/** A guardian's link to a pupil. */
export interface StudentLink extends StudentAccount {
  id: number | string;
  balance?: number | string;
  /** Whether the school has accepted the guardian: "waiting", "approved" or "rejected". */
  decision: string;
}

export interface GuardianStudent extends Enrolment {
  id: number;
  name: string;
  nis?: string;
  nup?: string;
  madrasa_id?: number | null;
  madrasa_name?: string | null;
  ponpes_name?: string | null;
  account_no?: string;
  account_institution?: string;
  /** The pupil's guardians. The service names them to each other only. */
  users?: { user_name: string; user_phone?: string; user_email?: string; student_id?: number }[];
  /** Whether the pupil is at home, not at the boarding school. */
  pulang?: Flag;
  sick_condition?: Flag;
  permit_condition?: Flag;
  condition_remarks?: string | null;
  year_start?: string | number | null;
  year_end?: string | number | null;
}

/** How many notices of each topic the guardian hasn't opened yet. */
export type NotificationStatistic = Partial<
  Record<
    "recitation" | "raport" | "attendance" | "achievement" | "counseling" | "penalty" | "permit" | "medical",
    number | string
  >
>;

/** A pupil as a search finds them. */
export interface FoundStudent {
  id: number;
  name: string;
  nis?: string;
  school_id?: number;
  school_name?: string;
  school_level?: string;
  account_institution?: string;
  account_no?: string;
}

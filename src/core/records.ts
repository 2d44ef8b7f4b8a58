/** A flag as the services send it: a number, a truth value, or the text of either. */
export type Flag = number | string | boolean | null | undefined;

/** The signed-in user. `session` lives in memory and in the device's protected storage only. */
export interface User {
  id: number;
  name: string;
  phone: string;
  email?: string;
  /** The address of a picture. */
  photo?: string;
  /** The number of their savings account. */
  eva?: string;
  eva_balance?: number | string;
  session?: string;
  /** When the session ends, as a text with date and time. */
  session_expired?: string;
  /** "phone" or "both" once the phone number is verified. */
  verification?: string;
  account_kyc?: "inexist" | "waiting" | "approved" | "rejected";
  kyc_decision_remarks?: string;
  account_status?: string;
  account_pin?: Flag;
  moneyout_blocked?: Flag;
  /** Cooperative membership: 1 approved, 0 waiting. */
  kopontren?: number;

  // The user's roles. roles.ts says which value of each field gives the role.
  alumni?: Flag;
  security?: Flag;
  /** A pupil's guardian. */
  wali?: Flag;
  /** A teacher of religion. */
  ustadz?: Flag;
  teacher?: Flag;
  teacher_madrasa?: Flag;
  tutor?: Flag;
  lecturer?: Flag;
  college?: Flag;
  paramedics?: Flag;
  counsellor?: Flag;
  employee?: Flag;
  librarian?: Flag;
  /** Staff on duty who check that lessons are really held. */
  picket_officer?: Flag;
  shuttle_officer?: Flag;
  catering_officer?: Flag;
  laundry_officer?: Flag;
}

/** An institution for which a user can choose to use the application. */
export interface PartnerApp {
  package_name: string;
  name: string;
  code?: string;
  organization?: string;
  package_dorm?: number;
  logo?: string;
  logo_no_text?: string;
  admin_phone?: string;
}

/** One page of a list; pages are counted from 0. */
export interface PageData<T> {
  items: T[];
  current_page: number;
  total_pages: number;
  total_items?: number;
}

import type { GeoPlace } from "../../core/appServices";
import type { Flag } from "../../core/records";

/** The village around the present address, without its middle. */
export type Village = Omit<GeoPlace, "village_lat" | "village_long">;

type Text =
  | "student_name"
  | "user_whatsapp"
  | "user_phone"
  | "user_name"
  | "user_dob"
  | "user_pob"
  | "user_email"
  | "user_education"
  | "user_marital"
  | "school_name"
  | "student_major"
  | "present_address"
  | "facebook"
  | "instagram"
  | "twitter"
  | "profession"
  | "business"
  | "business_address";
/** The institution's own, which a request leaves empty. */
type Office = "student_class" | "student_nisn" | "nia" | "address" | "certificate" | "geolocation";

/** What somebody sends who asks to be recorded as a former pupil. */
export interface AlumniRequest extends Record<Text | Office, string>, Village {
  user_id: number;
  /** "P" for men, "W" for women. */
  user_gender: string;
  school_id: number | string;
  school_level: string;
  year_start: number | string;
  year_end: number | string;
  /** "<latitude>, <longitude>". */
  geolocation_current: string;
}

/** What the institution holds of it. */
export interface StoredRequest extends Partial<AlumniRequest> {
  student_nis?: string;
  status?: string;
}

/** The same, with what the institution says of it. */
export interface Reviewed extends StoredRequest {
  message?: string;
}

/** How far somebody's registration has come. */
export interface RegistrationCheck {
  /** 1 once there is one. */
  alumni: Flag;
  /** "approved" once the institution has accepted it. */
  status?: string;
  data?: StoredRequest | null;
  msg?: string;
}

/** Without an `id` the school knows no such pupil. */
export interface AlumniNisMatch {
  id?: number;
  name?: string;
  photo?: string;
  /** "L" for men. */
  gender?: string;
  birth_date?: string;
  birth_place?: string;
  school_id?: number | string;
  school_level?: string;
  school_name?: string;
  major?: string;
  year_start?: number | string;
  year_end?: number | string;
}

/** Somebody's own entry, as their profile shows it. */
export interface AlumniProfile {
  name?: string;
  photo?: string;
  profession?: string;
  business?: string;
  business_address?: string;
  school_name?: string;
  province_name?: string;
  city_name?: string;
  district_name?: string;
}

/** Somebody's wish to be in contact with somebody else, or the contact that came of it. */
export interface AlumniConnection {
  /** Who has asked, and who was asked. */
  uid1: number;
  uid2: number;
  uid1_name: string;
  uid2_name: string;
  uid1_notes?: string;
  /** Only of those who are in contact. */
  uid1_wa?: string;
  uid2_wa?: string;
  /** 2 once they are in contact. */
  status: number;
  created_on: string;
}

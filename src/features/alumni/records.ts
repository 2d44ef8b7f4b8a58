import type { GeoPlace } from "../../core/appServices";
import type { Flag } from "../../core/records";

/** The village where somebody lives now, without the coordinates of its centre. */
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
/** Fields that the institution fills in. A registration leaves them empty. */
type Office = "student_class" | "student_nisn" | "nia" | "address" | "certificate" | "geolocation";

/** What a user sends to register as a former pupil. */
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

/** A registration as the institution has stored it. */
export interface StoredRequest extends Partial<AlumniRequest> {
  student_nis?: string;
  status?: string;
}

/** A stored registration, with the institution's message about it. */
export interface Reviewed extends StoredRequest {
  message?: string;
}

/** How far the user's registration has come. */
export interface RegistrationCheck {
  /** 1 once the user has sent a registration. */
  alumni: Flag;
  /** "approved" once the institution has accepted the registration. */
  status?: string;
  data?: StoredRequest | null;
  msg?: string;
}

/** The former pupil who had a school number (NIS). Without an `id` the school knows nobody with that number. */
export interface AlumniNisMatch {
  id?: number;
  name?: string;
  photo?: string;
  /** "L" for men, "P" for women. */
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

/** The user's own entry, as their alumni profile shows it. */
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

/** A request for contact between two alumni, which becomes a contact once it is accepted. */
export interface AlumniConnection {
  /** `uid1` has asked for the contact, `uid2` was asked. */
  uid1: number;
  uid2: number;
  uid1_name: string;
  uid2_name: string;
  uid1_notes?: string;
  /** The WhatsApp numbers, which the service sends only once the two are in contact. */
  uid1_wa?: string;
  uid2_wa?: string;
  /** 2 once the two are in contact. */
  status: number;
  created_on: string;
}

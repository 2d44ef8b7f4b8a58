import type { Flag } from "../../core/records";
import type { Amount } from "../wallet";

type Id = number | string;

/** A school that takes registrations now, and for which class and year. */
export interface RegistrationCalendarEntry {
  id: Id;
  school_id: Id;
  school_name: string;
  school_level: string;
  school_nup?: string;
  class_id?: Id;
  class_name?: string;
  year_start?: string;
  year_end?: string;
}

/** A candidate whom a family has registered with a school. The list has only a few of these fields. */
export interface Registrant {
  id: number;
  /** The registration number, by which the service finds all about the candidate. */
  nup: string;
  name?: string;
  student_name?: string;
  status?: Id;
  gender?: string;
  school_id?: number;
  school_name?: string;
  madrasa_id?: number | null;
  madrasa_name?: string | null;
  major_id?: number | null;
  period_id?: Id;
  program_id?: Id | null;
  alumni?: Flag;
  nis?: string;
  nisn?: string;
  nik?: string;
  religion?: string;
  blood_type?: string;
  kip_recipient?: Flag;
  birth_place?: string;
  birth_date?: string;
  line_in_family?: Id | null;
  siblings_in_family?: Id | null;
  child_family_status?: string;
  address?: string;
  zipcode?: string;
  /** "lat, long". */
  geolocation?: string;
  preferred_dorm?: { dorm_id: number; dorm_name: string }[];
  remarks?: string;
  disease_remarks?: string;
  achievements?: string;
  father_name?: string;
  mother_name?: string;
  father_place_date_birth?: string;
  mother_place_date_birth?: string;
  paid_regform_on?: string | null;
  /** The paid bills, as JSON: [{"id", "amount"}]. */
  paid_bill_ids?: string | null;
  /** `her` is the time for the re-registration, in which accepted candidates pay their bills. */
  period?: { her?: { from?: string; to?: string } };
}

export interface FormFee {
  id: number;
  fee: Amount;
  school_name: string;
}

export interface AdmissionExam {
  id: Id;
  title: string;
  /** "hybrid", or a word such as "online". */
  via: string;
  from: string;
  to: string;
  links?: string;
  venue?: string;
}

export interface ExamResult {
  exam_id: Id;
  score?: Id;
}

export interface AdmissionBill {
  id: Id;
  name?: string;
  amount: Amount;
  mandatory?: Flag;
  alumni_only?: Flag;
  /** The share of the price that a former pupil pays, for example "0.50". */
  alumni?: string;
}

export interface StoredDocument {
  id: number;
  type: string;
  serial_no?: string;
  file?: string;
}

export interface StoredSchool {
  id: number;
  name: string;
  level?: string;
  npsn?: string;
  address?: string;
  location?: string;
  student_cert_no?: string;
  village_name?: string;
  district_name?: string;
  city_name?: string;
  province_name?: string;
}

/** An account that a bank has opened for one payment. */
export interface VirtualAccount {
  total?: Amount;
  expired_on?: string;
  bank_va?: string;
  fee?: Amount;
  bills?: { name: string; amount: Amount; adjustment_percent?: Amount; alumni?: string }[];
}

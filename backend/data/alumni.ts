import type { GeoPlace } from "../../src/core/appServices";
import type { AlumniConnection, AlumniNisMatch, AlumniRequest } from "../../src/features/alumni/records";
import { officeFields } from "../../src/features/alumni/register/values";
import { places } from "./institution";
import { schools } from "./students";

/** A former pupil in the school's own records. */
export interface FormerPupil extends AlumniNisMatch {
  nis: string;
}

/** A user who has asked to be recorded as a former pupil, and the institution's decision. */
export interface Registration extends AlumniRequest {
  status: "waiting" | "approved" | "rejected";
  /** Why the institution has rejected the request. */
  message?: string;
}

export type Contact = Pick<AlumniConnection, "uid1" | "uid2" | "uid1_notes" | "status" | "created_on">;

const LAILA = 6;
/** Former pupils without one of the made-up accounts get user ids from here on. */
const OTHERS = 5000;

const names = [
  "Arif Budiman",
  "Citra Maharani",
  "Eko Prasetyo",
  "Fitri Handayani",
  "Galih Wicaksono",
  "Hesti Purnama",
  "Imam Syafii",
  "Juwita Sari",
  "Kurnia Sandi",
  "Lukman Arifin",
  "Mega Puspita",
  "Nanang Kosim",
  "Oktavia Dewi",
  "Prabu Anggoro",
  "Qonita Hilya",
  "Rangga Saputra",
  "Sekar Ayu",
  "Taufik Ismangil",
  "Umi Kalsum",
  "Vina Amelia",
  "Wawan Setiadi",
  "Yuni Astuti",
  "Zainal Abidin",
  "Bagas Nugraha",
];

const sma = { school_id: 3, school_level: "sma", school_name: schools[2]?.name };
const siti = { name: "Siti Rahmawati", gender: "P", birth_date: "1990-04-12", birth_place: "Semarang", major: "IPA" };

export const formerPupils: FormerPupil[] = [
  { id: 90_001, nis: "20050017", ...siti, ...sma, year_start: 2005, year_end: 2008 },
  { id: 90_002, nis: "20160021", name: "Agus Setiawan", gender: "L", ...sma, year_start: 2016, year_end: 2019 },
];

const registration = (user_id: number, user_name: string, index: number): Registration => {
  const { village_lat, village_long, ...village } = places[index % places.length] as GeoPlace;
  const phone = `62813${String(user_id).padStart(8, "0")}`;
  const handle = user_name.toLowerCase().replace(" ", ".");
  return {
    user_id,
    student_name: user_name,
    user_name,
    user_phone: phone,
    user_whatsapp: phone,
    user_email: `${handle}@contoh.example`,
    user_dob: `${1985 + index}-05-20`,
    user_pob: "Semarang",
    user_gender: index % 2 ? "W" : "P",
    user_education: "S1",
    user_marital: "Menikah",
    school_id: 3,
    school_level: "sma",
    school_name: "SMA Baitul Vanora",
    student_major: "",
    year_start: 2000 + index,
    year_end: 2003 + index,
    present_address: `Jalan Melati ${index + 1}`,
    ...village,
    geolocation_current: `${village_lat}, ${village_long}`,
    facebook: index % 3 ? "" : handle,
    instagram: index % 2 ? handle : "",
    twitter: index % 5 ? "" : `@${handle.replace(".", "_")}`,
    profession: index % 4 ? "Bekerja" : "Wirausaha",
    business: index % 4 ? "" : "Toko Kitab",
    business_address: village.city_name,
    ...officeFields,
    status: "approved",
  };
};

export const registrations = (): Registration[] => [
  {
    ...registration(LAILA, "Laila Nurhaliza", 18),
    user_phone: "6281200000206",
    user_whatsapp: "6281200000206",
    profession: "Pengajar",
    business: "Bimbel Cahaya",
    business_address: "Gunungpati",
  },
  ...names.map((name, index) => registration(OTHERS + index, name, index)),
];

export const contacts = (): Contact[] => [
  { uid1: OTHERS + 3, uid2: LAILA, uid1_notes: "Masih ingat saya?", status: 1, created_on: "2026-12-20 19:05:00" },
  { uid1: LAILA, uid2: OTHERS + 1, uid1_notes: "Salam dari Semarang", status: 2, created_on: "2026-11-02 08:30:00" },
];

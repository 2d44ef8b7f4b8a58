import type { User } from "../../../core/records";
import type { AlumniNisMatch, AlumniRequest, StoredRequest, Village } from "../records";
import type { AlumniSchool } from "../requests";

/** The values of the registration's form. */
export interface RegistrationValues {
  school?: Partial<AlumniSchool>;
  nis: string;
  student_major: string;
  year_start: number | string;
  year_end: number | string;
  user_name: string;
  user_pob: string;
  /** A `Date` if the user has chosen it, a text if it comes from the school's data. */
  user_dob?: Date | string;
  user_education: string;
  user_gender: string;
  user_marital: string;
  profession: string;
  business: string;
  business_address: string;
  user_whatsapp: string;
  user_email: string;
  facebook: string;
  instagram: string;
  twitter: string;
  present_address: string;
  /** The coordinates of the present address. */
  point?: { lat: number | string; long: number | string };
}

const MAN = "Laki Laki";
const WOMAN = "Perempuan";

export const ALUMNI_EDUCATION_LEVELS = ["SD/MI", "SMP/MTS", "SMA/MA", "S1", "S2", "S3"];
export const ALUMNI_GENDERS = [MAN, WOMAN];
export const ALUMNI_MARITAL_STATUSES = ["Belum Menikah", "Menikah", "Pernah Menikah"];
export const ALUMNI_ACTIVITIES = ["Bekerja", "Sekolah", "Pendidikan", "Berkhidmah", "Wirausaha", "Lainnya"];

/** This year and the hundred before it. */
export const alumniYears = () => Array.from({ length: 101 }, (_, back) => new Date().getFullYear() - back);

export const blankValues = (user?: User): RegistrationValues => ({
  nis: "",
  student_major: "",
  year_start: "",
  year_end: "",
  user_name: user?.name ?? "",
  user_pob: "",
  user_education: "",
  user_gender: "",
  user_marital: "",
  profession: "",
  business: "",
  business_address: "",
  user_whatsapp: user?.phone ?? "",
  user_email: user?.email ?? "",
  facebook: "",
  instagram: "",
  twitter: "",
  present_address: "",
});

type Schooled = Pick<StoredRequest, "school_id" | "school_level" | "school_name">;
const schoolOf = ({ school_id, school_level, school_name }: Schooled) =>
  school_name ? { id: school_id, level: school_level, name: school_name } : undefined;

/** The form's values for a registration that was sent before. */
export function storedValues(stored: StoredRequest): RegistrationValues {
  const [lat = "", long = ""] = stored.geolocation_current?.split(", ") ?? [];
  const blank = blankValues();
  const known = Object.keys(blank).map((name) => [name, stored[name as keyof StoredRequest] ?? ""]);
  return {
    ...blank,
    ...Object.fromEntries(known),
    nis: stored.student_nis ?? "",
    user_dob: stored.user_dob,
    user_gender: stored.user_gender === "W" ? WOMAN : MAN,
    school: schoolOf(stored),
    point: lat ? { lat, long } : undefined,
  };
}

/**
 * The form's values from the school's data about a former pupil. The school sends 0 for a year that it doesn't know.
 */
export const matchValues = (match: AlumniNisMatch) => ({
  user_name: match.name || "",
  user_dob: match.birth_date || "",
  user_pob: match.birth_place || "",
  user_gender: match.gender ? (match.gender === "L" ? MAN : WOMAN) : "",
  school: schoolOf(match),
  student_major: match.major || "",
  year_start: match.year_start || "",
  year_end: match.year_end || "",
});

/** Says why this year doesn't go with the other year in the form. Empty if it does. */
export function yearFault(name: string, year: number, { year_start, year_end }: RegistrationValues): string {
  if (name === "year_start" && year_end && year > Number(year_end))
    return "Tahun masuk tidak boleh lebih besar dari tahun keluar";
  if (name === "year_end" && year_start && year < Number(year_start))
    return "Tahun kelur tidak boleh lebih kecil dari tahun masuk";
  return "";
}

const nowhere: Village = {
  province_id: "",
  province_name: "",
  city_id: "",
  city_name: "",
  district_id: "",
  district_name: "",
  village_id: "",
  village_name: "",
};

/** The fields that the institution fills in. A registration leaves them empty. */
export const officeFields = {
  student_class: "",
  student_nisn: "",
  nia: "",
  address: "",
  certificate: "",
  geolocation: "",
};

/** What is sent. The village is null if another page has read that the service knows none at the chosen point. */
export function requestOf(values: RegistrationValues, village?: Partial<Village> | null, user?: User): AlumniRequest {
  const { school, nis: _, point, user_dob: born, user_gender, ...typed } = values;
  const names = Object.keys(nowhere) as (keyof Village)[];
  return {
    ...typed,
    ...nowhere,
    ...Object.fromEntries(names.map((name) => [name, village?.[name] ?? ""])),
    user_id: user?.id ?? 0,
    student_name: user?.name ?? "",
    user_dob: born instanceof Date ? born.toISOString() : (born ?? ""),
    user_gender: user_gender === MAN ? "P" : "W",
    user_phone: typed.user_whatsapp,
    school_id: school?.id ?? "",
    school_level: school?.level ?? "",
    school_name: school?.name ?? "",
    geolocation_current: `${point?.lat}, ${point?.long}`,
    ...officeFields,
  };
}

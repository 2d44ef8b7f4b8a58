import type { GeoPlace } from "../../../core/appServices";
import { formatDateTime, monthsArr } from "../../../helpers/dates";
import { isMadrasah } from "../../../helpers/schools";
import type { Registrant, RegistrationCalendarEntry } from "../records";

type Text = string | undefined;

export interface StudentValues {
  name?: Text;
  school_id?: Text;
  madrasah_id?: Text;
  period_id?: Text;
  major_id?: Text;
  program_id?: Text;
  kip_recipient?: Text;
  alumni?: Text;
  nis?: Text;
  nisn?: Text;
  nik?: Text;
  gender?: Text;
  religion?: Text;
  blood_type?: Text;
  birth_place?: Text;
  birth_date?: Date | string;
  line_in_family?: Text;
  siblings_in_family?: Text;
  child_family_status?: Text;
  geolocation?: Text;
  address?: Text;
  zipcode?: Text;
}

/**
 * The calendar's entry for the child: that of the chosen period, else the first of the chosen school, else the first of
 * all.
 */
export const selectedEntry = (
  calendar: RegistrationCalendarEntry[],
  { school_id, period_id }: StudentValues,
): RegistrationCalendarEntry | undefined =>
  calendar.find(({ id }) => String(id) === period_id) ??
  calendar.find((entry) => String(entry.school_id) === school_id) ??
  calendar[0];

/**
 * Asks for a school, unless the calendar's first school is the only choice. If the user chooses none, the child is
 * registered with that school, which can't be changed later.
 */
export const missingSchool = ({ school_id }: StudentValues, calendar: RegistrationCalendarEntry[]): Text =>
  !school_id && schoolOptions(calendar, false).some(({ value }) => value !== String(calendar[0]?.school_id))
    ? "Harap mengisi form Sekolah Pilihan untuk melanjutkan"
    : undefined;

/** The school levels whose new pupils have no national pupil number (NISN) yet. */
const levelsWithoutNumber = ["sd", "paud", "tk", "ula"];

export function missingNumber(values: StudentValues, entry?: RegistrationCalendarEntry, stored?: Registrant): Text {
  if (values.nisn) return undefined;
  if (stored) return stored.nisn ? "Harap mengisi form NISN untuk melanjutkan tes" : undefined;
  return levelsWithoutNumber.includes(entry?.school_level ?? "")
    ? undefined
    : "Harap mengisi form NISN untuk melanjutkan";
}

const number = (value?: Text | number | null) =>
  value === undefined || value === null || value === "" ? null : Number(value);
const text = (value?: Text) => value || null;

/** The village, district, city and province around a point, as the service takes them. Undefined if unknown. */
export const placeParts = (place?: Partial<GeoPlace>) =>
  place && {
    province: { id: place.province_id, name: place.province_name },
    city: { id: place.city_id, name: place.city_name },
    district: { id: place.district_id, name: place.district_name },
    village: { id: place.village_id, name: place.village_name },
  };

const nowhere = { province: null, city: null, district: null, village: null };

const schoolOf = (id: unknown, entry?: RegistrationCalendarEntry) => ({
  id,
  level: entry?.school_level ?? null,
  name: entry?.school_name ?? "",
  nup: entry?.school_nup ?? "",
});

interface StudentBody {
  values: StudentValues;
  calendar: RegistrationCalendarEntry[];
  stored?: Registrant;
  place?: GeoPlace;
  majorName?: string;
}

export function studentBody({ values, calendar, stored, place, majorName }: StudentBody) {
  const entry = selectedEntry(calendar, values);
  const isMoved = text(values.geolocation) !== text(stored?.geolocation);
  const madrasa = calendar.find(({ school_id }) => String(school_id) === values.madrasah_id);
  return {
    name: values.name,
    school: schoolOf(values.school_id || (stored?.school_id ?? entry?.school_id), entry),
    ...(madrasa && { madrasa: schoolOf(madrasa.school_id, madrasa) }),
    period: number(values.period_id ?? (stored ? String(stored.period_id ?? "") : String(entry?.id ?? ""))),
    class: { id: entry?.class_id ?? null, name: entry?.class_name ?? null },
    program: number(values.program_id),
    alumni: Number(values.alumni) === 1 ? 1 : 0,
    nis: values.nis,
    nisn: values.nisn,
    nik: values.nik,
    gender: values.gender,
    religion: values.religion,
    blood_type: text(values.blood_type),
    birth: { place: values.birth_place, date: values.birth_date },
    // The stored place belongs to the old point, so it is removed if the new point's place isn't known.
    ...(placeParts(place) ?? (isMoved && nowhere)),
    major: { id: text(values.major_id), name: majorName ?? null },
    year: { start: entry?.year_start ?? "", end: entry?.year_end ?? "" },
    line_in_family: number(values.line_in_family),
    siblings_in_family: number(values.siblings_in_family),
    child_family_status: text(values.child_family_status),
    address: text(values.address),
    zipcode: text(values.zipcode),
    geolocation: text(values.geolocation),
    kip_recipient: number(values.kip_recipient),
  };
}

/**
 * The schools of the calendar or, if `madrasah` is true, its madrasahs, which are Islamic schools. A child may go to
 * one of each.
 */
export const schoolOptions = (calendar: RegistrationCalendarEntry[], madrasah: boolean) =>
  calendar
    .filter(({ school_level }) => isMadrasah(school_level) === madrasah)
    .map(({ school_name: name, school_id }) => ({ name, value: String(school_id) }));

const bornOn = /^(?:(.*), )?(\d\d) (\S+) (\d{4})$/;

/** For example "Semarang, 05 Mei 1980". Without a date it is only the place. */
const placeAndDate = (place = "", date?: Date | string): string =>
  [place, formatDateTime(date, "DD MMMM YYYY")].filter(Boolean).join(", ");

function readPlaceAndDate(stored?: string): { place?: string; date?: string } {
  const [, place, day, month = "", year] = bornOn.exec(stored ?? "") ?? [];
  const number = monthsArr.indexOf(month);
  if (!year || number < 1) return { place: stored || undefined };
  return { place, date: `${year}-${String(number).padStart(2, "0")}-${day}` };
}

export type ParentValues = Record<string, Text | Date>;

const common = ["name", "nik", "phone", "occupation", "income", "status"];

/** The form names its fields "father_name" and so on. The service takes an object for each person. */
export function parentsBody(values: ParentValues) {
  const of = (who: string) => Object.fromEntries(common.map((field) => [field, values[`${who}_${field}`]]));
  const parent = (who: string) => ({
    ...of(who),
    education: values[`${who}_education`],
    place_date_birth: placeAndDate(values[`${who}_birth_place`] as string, values[`${who}_birth_date`]),
  });
  return { parents: { father: parent("father"), mother: parent("mother"), guardian: of("guardian") } };
}

export function parentValues(registrant: Registrant): ParentValues {
  const born = (who: "father" | "mother") => {
    const { place, date } = readPlaceAndDate(registrant[`${who}_place_date_birth`]);
    return { [`${who}_birth_place`]: place, [`${who}_birth_date`]: date };
  };
  const stored = Object.entries(registrant).filter(([name]) => /^(father|mother|guardian)_/.test(name));
  return { ...Object.fromEntries(stored), ...born("father"), ...born("mother") };
}

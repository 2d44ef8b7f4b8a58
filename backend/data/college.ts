/** The institution's college: its study programmes, courses, lecturers, students and lectures. */
import { dayOf } from "../../src/helpers/dates";

export const majors = ["Pendidikan Agama Islam", "Ekonomi Syariah", "Hukum Keluarga Islam"].map((name, index) => ({
  id: index + 1,
  name,
}));

const subjects = ["Fikih Muamalah", "Ulumul Quran", "Ilmu Hadis", "Bahasa Arab"];

/** Twelve courses for each study programme ("major"). */
export const collegeCourses = majors.flatMap(({ id: major }) =>
  [1, 2, 3].flatMap((part) =>
    subjects.map((subject, index) => ({ id: major * 100 + part * 10 + index, major, name: `${subject} ${part}` })),
  ),
);

/** Lecturers check in at most `max_radius` metres away from here. */
export const campusPlace = {
  name: "kampus utama",
  address: "Jl. Melati No. 1, Sendangraya",
  lat: -7.06,
  long: 110.4,
  max_radius: 100,
};

/** The lecturers' accounts, each with the lecturer's study programme. */
export const lecturers = [{ user: 5, major: 1 }];

/**
 * The lowest id of a lecture. The schools' activities have lower ids, by which requests for an attendance list tell the
 * two apart.
 */
export const FIRST_LECTURE = 5001;

export interface CollegeLecture {
  id: number;
  user: number;
  subject: string;
  /** "YYYY-MM-DD". */
  date: string;
  /** Both as "YYYY-MM-DD HH:mm:ss". */
  start: string;
  end: string;
  online_type: "online" | "offline";
  building: string;
  platform?: string;
  major?: number;
  course?: number;
}

/** The name of a lecture: its course and its day. */
export const subjectOf = (course: number | undefined, date: string) =>
  `${collegeCourses.find(({ id }) => id === course)?.name ?? "Kuliah"} ${date}`;

export function lectures(): CollegeLecture[] {
  const date = dayOf();
  const rooms = ["gedung B lantai 2", "zoom"];
  return rooms.map((building, index) => ({
    id: FIRST_LECTURE + index,
    user: 5,
    subject: subjectOf(110 + index, date),
    date,
    start: `${date} 1${index}:00:00`,
    end: `${date} 1${index}:50:00`,
    online_type: index ? "online" : "offline",
    building,
    major: 1,
    course: 110 + index,
  }));
}

const names = ["Laila Nurhaliza", "Fajar Nugroho", "Rina Ma&#039;rufah", "Dimas Prakoso"];
export const collegians = names.map((name, index) => ({
  id: index + 1,
  name,
  nis: `2401${String(index + 1).padStart(4, "0")}`,
}));

/** How a student was marked at a lecture. */
export interface LectureMark {
  id: number;
  lecture: number;
  nis: string;
  status: string;
}

export const lectureMarks = (): LectureMark[] =>
  collegians.slice(0, 3).map(({ nis }, index) => ({ id: index + 1, lecture: FIRST_LECTURE, nis, status: "present" }));

/** A lecturer's working day at the campus. */
export interface LecturerDay {
  user: number;
  date: string;
  start: string;
  start_lat: string;
  start_long: string;
  selfie: string;
  course_id?: number;
  end?: string;
  end_status?: string;
  end_remarks?: string;
}

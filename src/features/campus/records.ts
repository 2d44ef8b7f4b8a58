type Id = number | string;

/** One meeting of a course at the institution's college. */
export interface Lecture {
  id: number;
  /** Ends with the date, in ten characters, which no list shows. */
  subject?: string;
  date?: string;
  start?: string;
  end?: string;
  online_type?: "online" | "offline";
  /** The place where the lecture is held, or the platform if it is online. */
  building?: string;
}

export interface StudyProgramme {
  id: number;
  name: string;
}

/** A course of a study programme. */
export interface LectureCourse {
  id: number;
  name: string;
}

export interface LectureFilter {
  date?: Date;
  major?: StudyProgramme;
  course?: LectureCourse;
}

/** A student in the list of a lecture. */
export interface LectureAttendance {
  id: number;
  name: string;
  nis: Id;
  status: string;
  event_id: number;
}

/** A lecturer's check-in and check-out of the day. */
export interface LecturerAttendance {
  start?: string;
  start_lat?: Id;
  start_long?: Id;
  end_status?: string;
  end_remarks?: string;
}

/** Where lecturers check in, within `max_radius` metres. */
export interface CampusPlace {
  name: string;
  address: string;
  lat: number;
  long: number;
  max_radius: number;
}

export interface Position {
  lat: number;
  long: number;
}

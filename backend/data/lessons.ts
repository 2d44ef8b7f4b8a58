/**
 * Who teaches what in which class, who the homeroom teachers are, and which programmes the tutors lead. Programmes are
 * what pupils do besides lessons, such as scouting.
 */
import { dayNames } from "../../src/helpers/dates";
import { periods } from "./periods";
import { courses, programs } from "./scores";
import { classes, schools } from "./students";

interface DailyLesson {
  user: number;
  course: number;
  /** The id of the class. */
  room: number;
  start: string;
  session: number;
}

const [VII_A, VII_B, WUSTHA] = [201, 202, 501];

/** The lessons of one day. Every day has the same ones. */
const dailyLessons: DailyLesson[] = [
  { user: 2, course: 1, room: VII_B, start: "06:30:00", session: 1 },
  { user: 2, course: 1, room: VII_A, start: "07:30:00", session: 2 },
  { user: 3, course: 3, room: WUSTHA, start: "08:30:00", session: 3 },
];

/** The lessons that a user gives in a day, in all classes or only in one. */
export const taughtBy = (user: number, room?: number) =>
  dailyLessons.filter((lesson) => lesson.user === user && (!room || lesson.room === room));

/** The tutors' accounts, each with the programme that the tutor leads. */
export const tutors = [{ user: 4, program: 1 }];

export const homerooms = [{ user: 2, room: VII_B }];

/** Whether a user teaches a class: any course or, if one is named, that course. */
export const teaches = (user: number, room: number, course?: number): boolean =>
  dailyLessons.some((lesson) => lesson.user === user && lesson.room === room && (!course || lesson.course === course));

/** Whether a user is a class's homeroom teacher. */
export const looksAfter = (user: number, room: number): boolean =>
  homerooms.some((one) => one.user === user && one.room === room);

const anHourAfter = (time: string) => `${String(Number(time.slice(0, 2)) + 1).padStart(2, "0")}${time.slice(2)}`;

/** The timetable of lessons for the whole week. */
export function timetable() {
  const [academic_period] = periods();
  return Object.values(dayNames).flatMap((day, place) =>
    dailyLessons.map(({ user, course: course_id, room, start, session }, index) => {
      const { school_id, class_level_id, class_level, name } = classes.find(({ id }) => id === room) ?? {};
      const school = schools.find(({ id }) => id === school_id);
      const course = courses.find(({ id }) => id === course_id);
      const [school_name, level] = [school?.name, school?.level];
      return {
        id: (place + 1) * 100 + index + 1,
        course: { ...course, school_id, school_name, level, course_group_name: course?.group },
        course_id,
        school_id,
        school_name,
        school_level: level,
        class_id: room,
        class_name: name,
        class_level_id,
        class_level_name: class_level,
        academic_period_id: academic_period?.id,
        academic_period,
        instructor_id: user,
        day,
        time_start: start,
        time_end: anHourAfter(start),
        session,
        building: "Gedung Utama",
      };
    }),
  );
}

/** The timetable of the programmes' meetings for the whole week. */
export function meetings() {
  const [academic_period] = periods();
  const [school] = schools.filter(({ level }) => level === "smp");
  return Object.values(dayNames).flatMap((day, place) =>
    tutors.map(({ program: id }, index) => ({
      id: 1000 + place * 10 + index + 1,
      program: { id, name: programs.find((one) => one.id === id)?.name ?? "" },
      program_id: id,
      school_id: school?.id,
      school_name: school?.name,
      school_level: school?.level,
      academic_period_id: academic_period?.id,
      academic_period,
      day,
      time_start: "15:30:00",
      time_end: "17:00:00",
      location: "Lapangan Utama",
    })),
  );
}

/** Who teaches what in which class, and who looks after it. */
import { dayNames } from "../../src/helpers/dates";
import { periods } from "./periods";
import { courses, programs } from "./scores";
import { classes, schools } from "./students";

interface Post {
  user: number;
  course: number;
  room: number;
  start: string;
  session: number;
}

const [VII_A, VII_B, WUSTHA] = [201, 202, 501];

/** Held every day. */
const posts: Post[] = [
  { user: 2, course: 1, room: VII_B, start: "06:30:00", session: 1 },
  { user: 2, course: 1, room: VII_A, start: "07:30:00", session: 2 },
  { user: 3, course: 3, room: WUSTHA, start: "08:30:00", session: 3 },
];

/** What somebody teaches, perhaps only in one class. */
export const taughtBy = (user: number, room?: number) =>
  posts.filter((post) => post.user === user && (!room || post.room === room));

/** Who leads which programme. */
export const tutors = [{ user: 4, program: 1 }];

export const homerooms = [{ user: 2, room: VII_B }];

/** Only they see and write what becomes of a class; of its teachers each in their course. */
export const teaches = (user: number, room: number, course?: number): boolean =>
  posts.some((post) => post.user === user && post.room === room && (!course || post.course === course));

export const looksAfter = (user: number, room: number): boolean =>
  homerooms.some((one) => one.user === user && one.room === room);

const anHourAfter = (time: string) => `${String(Number(time.slice(0, 2)) + 1).padStart(2, "0")}${time.slice(2)}`;

/** The whole week's lessons. */
export function timetable() {
  const [academic_period] = periods();
  return Object.values(dayNames).flatMap((day, place) =>
    posts.map(({ user, course: course_id, room, start, session }, index) => {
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

/** The whole week's meetings of programmes. */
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

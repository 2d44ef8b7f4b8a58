/** Activities besides lessons, such as lectures and morning assemblies, and the pupils who take part. */
import { dayOf } from "../../src/helpers/dates";
import { dormitories, schools, type students } from "./students";

type Pupil = ReturnType<typeof students>[number];

/** Some classes of a school. */
export interface ClassChoice {
  id: number;
  classes: number[];
}

export interface SchoolEvent {
  id: number;
  subject: string;
  building?: string;
  /** "YYYY-MM-DD". An activity without a date is held every day. */
  date?: string;
  /** Both as "HH:mm:ss". */
  start: string;
  end: string;
  /** A word such as "umum". */
  category?: string;
  school?: number;
  /** The id of the user who has made the activity. Without it the activity is a school's own. */
  user?: number;
  /** The pupils of these dormitories and classes take part. */
  dormitories: number[];
  schools: ClassChoice[];
}

/** A pupil who takes part in an activity, with their attendance marks by day. */
export interface Participant {
  id: number;
  event: number;
  student: number;
  marks: Record<string, string>;
}

export const eventCategories = ["Umum", "Musyawarah", "Mengaji"].map((name, index) => ({
  id: index + 1,
  name,
  default: index ? 0 : 1,
}));

const [AL_FARABI, SMP] = [1, 2];

type Times = [start: string, end: string];
const event = (id: number, subject: string, [start, end]: Times, more: Partial<SchoolEvent>): SchoolEvent => ({
  id,
  subject,
  start: `${start}:00`,
  end: `${end}:00`,
  dormitories: [],
  schools: [],
  ...more,
});

export const schoolEvents = (): SchoolEvent[] => [
  event(1, "Kajian Akbar", ["16:00", "17:30"], {
    building: "Masjid Jami",
    date: dayOf(),
    category: "umum",
    dormitories: [AL_FARABI],
  }),
  event(2, "Apel Pagi", ["06:00", "06:20"], {
    building: "Lapangan Utama",
    category: "umum",
    school: SMP,
    schools: [{ id: SMP, classes: [201, 202] }],
  }),
  event(3, "Musyawarah Kamar", ["20:00", "21:00"], {
    building: "Aula Al-Farabi",
    date: dayOf(),
    category: "musyawarah",
    school: SMP,
    user: 2,
    dormitories: [AL_FARABI],
  }),
];

export const belongsTo = ({ dormitories, schools }: Pick<SchoolEvent, "dormitories" | "schools">, pupil: Pupil) =>
  dormitories.includes(pupil.dormitory_id ?? 0) || schools.some(({ classes }) => classes.includes(pupil.class_id));

export const participants = (events: SchoolEvent[], pupils: Pupil[]): Participant[] =>
  events
    .flatMap((event) => pupils.filter((pupil) => belongsTo(event, pupil)).map(({ id }) => ({ event: event.id, id })))
    .map(({ event, id: student }, index) => ({ id: index + 1, event, student, marks: {} }));

/** An activity as the services send it. One that is held every day is sent for the day that was asked for. */
export function sentEvent({ dormitories: rooms, schools: _, user, school, ...event }: SchoolEvent, day?: string) {
  const date = event.date ?? day ?? dayOf();
  return {
    ...event,
    date,
    start: `${date} ${event.start}`,
    end: `${date} ${event.end}`,
    school_name: schools.find(({ id }) => id === school)?.name,
    dormitory_name: dormitories.find(({ id }) => rooms.length === 1 && id === rooms[0])?.name,
    by_uid: user,
    type: user ? (rooms.length ? "dorm" : "other") : "school",
  };
}

/** The names of the phones that stand at the schools' gates. */
export const stations = ["Gerbang Utama"];

import type { CheckinPlace, CheckinRecord } from "../../src/features/staff/records";
import { formatDateTime } from "../../src/helpers/dates";
import type { Account } from "./accounts";

/** The places where a school's staff check in. */
export const gates: (CheckinPlace & { school_id: number })[] = [
  { id: 1, school_id: 3, name: "Gerbang Utama", lat: -7.05, long: 110.39, max_radius: 20 },
  { id: 2, school_id: 3, name: "Aula", lat: -7.0515, long: 110.39, max_radius: 15 },
  { id: 3, school_id: 2, name: "Pos Satpam", lat: -7.05, long: 110.39, max_radius: 30 },
  { id: 4, school_id: 1, name: "Halaman Depan", lat: -7.049, long: 110.388, max_radius: 30 },
];

/** The working day of a user in one role. */
export interface Workday extends CheckinRecord {
  user: number;
  /** The role, or the name of an employee's work. */
  type: string;
  gate?: CheckinPlace;
  selfie: string;
  wfh_notes?: string;
}

const working = [
  [2, "teacher"],
  [3, "teacher"],
  [4, "tutor"],
  [7, "counsellor"],
  [8, "security"],
  [9, "Sopir"],
] as const;

/** The last seven days of each user in `working`, the latest first. */
export const workdays = (people: Account[]): Workday[] =>
  working.flatMap(([user, type], place) =>
    [1, 2, 3, 4, 5, 6, 7].map((ago) => {
      const day = new Date();
      day.setDate(day.getDate() - ago);
      const date = formatDateTime(day, "YYYY-MM-DD");
      const times = { start: `${date} 06:4${ago}:00`, end: `${date} 14:30:00` };
      const selfie = people.find(({ id }) => id === user)?.photo ?? "";
      return { id: 100 + place * 10 - ago, user, type, ...times, end_status: "approved", gate: gates[0], selfie };
    }),
  );

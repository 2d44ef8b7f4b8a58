/** What picket officers and tutors write down. Picket officers check whether lessons are really held. */
import { programs } from "./scores";

const SMP = 2;

/** Whether a school's picket officers check lessons ("sekolah") and programmes, such as scouting ("program"). */
export const dutiesAt = (school?: number) => ({ sekolah: 1, program: school === SMP ? 1 : 0 });

/** What a picket officer has written about a lesson, or a programme's meeting, on one day. */
export interface PicketCheck {
  id: number;
  /** The id of the lesson or meeting in the timetable. */
  lesson: number;
  date: string;
  user: number;
  created_on: string;
  written: object;
}

/** Something that a tutor teaches in a programme. */
export interface Material {
  id: number;
  program: number;
  title: string;
  creator: { name: string };
  update_logs: { status: "create" | "update"; by: string; on: string }[];
}

export const materials = (): Material[] =>
  programs.map(({ id, name }) => ({
    id,
    program: id,
    title: `Dasar ${name}`,
    creator: { name: "Rizky Maulana" },
    update_logs: [{ status: "create", by: "Rizky Maulana", on: "2026-07-14 09:10:00" }],
  }));

/** A teacher's or a tutor's check-in at a lesson or a meeting of their own. */
export interface EducatorCheckin {
  lesson: number;
  date: string;
  user: number;
  selfie: string;
  created_on: string;
}

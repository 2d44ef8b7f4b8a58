/** What picket officers and tutors write. */
import { programs } from "./scores";

const SMP = 2;

/** What a school's picket officers may check there. */
export const dutiesAt = (school?: number) => ({ sekolah: 1, program: school === SMP ? 1 : 0 });

/** Whether a lesson or a programme's meeting was held on a day, as a picket officer has seen it. */
export interface PicketCheck {
  id: number;
  /** Its number in the timetable. */
  lesson: number;
  date: string;
  user: number;
  created_on: string;
  written: object;
}

/** Something that a programme teaches. */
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

/** A teacher's or a tutor's own presence at what they teach. */
export interface EducatorCheckin {
  lesson: number;
  date: string;
  user: number;
  selfie: string;
  created_on: string;
}

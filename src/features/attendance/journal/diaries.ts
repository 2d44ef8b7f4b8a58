/**
 * The two kinds of journals, of lessons (`course`) and of programmes' meetings (`program`): what has to be filled in,
 * and what is sent.
 */
import type { User } from "../../../core/records";
import { dayOf } from "../../../helpers/dates";
import { isMadrasah } from "../../../helpers/schools";
import { firstRefusal } from "../../../helpers/validation";
import type { Competence, Curriculum } from "../../evaluation";
import { periodOf } from "../list/body";
import type { ScheduleParams } from "../records";

export interface Draft {
  curriculum?: Curriculum;
  competences: Competence[];
  /** How a lesson went, or what was taught at a meeting. */
  text: string;
  solution: string;
  /** The photos' addresses, the latest first. */
  images: string[];
}

export const emptyDraft: Draft = { competences: [], text: "", solution: "", images: [] };

interface Diary {
  /** The message about what is still missing, or nothing if the journal can be sent. */
  missing: (draft: Draft, params: ScheduleParams) => string | undefined;
  body: (draft: Draft, params: ScheduleParams, user: User) => object;
}

const course: Diary = {
  missing: ({ curriculum, competences, text, images }, { item }) => {
    const free = isMadrasah(item.school_level);
    return firstRefusal([
      [!free && !curriculum, "Pilih Kurikulum terlebih dahulu"],
      [!free && !competences.length, "Pilih Kompetensi Dasar terlebih dahulu"],
      [!text, "Isi deskripsi mengajar terlebih dahulu"],
      [!images.length, "Gambar tidak boleh kosong"],
    ]);
  },
  body: ({ competences, text, images }, { item, selectedDate }, user) => ({
    class_id: item.class_id,
    class_name: item.class_name,
    school_id: item.school_id,
    school_name: item.course?.school_name,
    academic_period_id: item.academic_period_id,
    academic_period_name: periodOf(item),
    class_level_id: item.class_level_id,
    class_level_name: item.class_level_name,
    course_id: item.course_id,
    course_name: item.course?.name,
    teacher_id: item.instructor_id,
    teacher_name: item.instructor_name,
    user_id: user.id,
    user_name: user.name,
    date: dayOf(selectedDate),
    time_start: item.time_start?.slice(0, 5),
    time_end: item.time_end?.slice(0, 5),
    course_schedule_id: item.id,
    session: item.session,
    curriculum_competencies: competences.map(({ id, type, title }) => ({ id, type, title })),
    notes: text,
    image: images[0],
    is_madrasa: isMadrasah(item.school_level) ? 1 : 0,
  }),
};

const program: Diary = {
  missing: ({ competences, text, images }) =>
    firstRefusal([
      [!competences.length, "Pilih Materi terlebih dahulu"],
      [!text, "Isi Materi terlebih dahulu"],
      [!images.length, "Gambar tidak boleh kosong"],
    ]),
  body: ({ text, solution, images }, { item, selectedDate }, user) => ({
    school_id: item.school_id,
    school_name: item.school_name,
    academic_period_id: item.academic_period_id,
    academic_period_name: periodOf(item),
    program_schedule_id: item.id,
    program_id: item.program?.id,
    program_name: item.program?.name,
    tutor_id: user.id,
    tutor_name: user.name,
    user_id: user.id,
    user_name: user.name,
    date: dayOf(selectedDate),
    time_start: item.time_start?.slice(0, 5),
    time_end: item.time_end?.slice(0, 5),
    content: text,
    problem_solution: solution,
    image: images[0],
  }),
};

export const diaries = { course, program };

/** The text about what was taught at a meeting, made of the chosen topics. For "Lainnya" (other) the tutor types it. */
export const contentOf = (competences: Competence[]): string =>
  competences[0]?.id === "other" ? "" : competences.map(({ title }) => title).join(" | ");

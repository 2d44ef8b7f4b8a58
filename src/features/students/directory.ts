/** The institution's pupils, schools, classes and dormitories. Many screens let the user choose from them. */
import { withDashes } from "../../helpers/text";

/** The school and the class that a pupil attends. */
export interface Enrolment {
  school_id?: number;
  school_name?: string;
  school_level?: string;
  class_id?: number;
  /** The name of the class within its level, such as "A". */
  class?: string;
  class_level_id?: number;
  /** Empty while the pupil has no class. */
  class_level_name?: string;
}

/** A pupil as the academic service lists them. */
export interface AcademicStudent extends Enrolment {
  id: number;
  name: string;
  /** The pupil's number at the institution. `nisn` is their national number. */
  nis?: number | string;
  nisn?: string;
  /** The address of a picture. */
  photo?: string;
  major?: { id: number; name: string };
  dormitory_id?: number;
  dormitory_name?: string;
}

export interface Named {
  id: number;
  name: string;
}

export interface SchoolClass extends Named {
  class_level: string;
}

export interface StudentFilter {
  search: string;
  class_id?: number;
  school_id?: number;
  dormitory_id?: number;
}

export const roomNameOf = ({ class_level, name }: SchoolClass): string => withDashes`Kelas ${class_level} - ${name}`;

/** The props with which a `StudentInfoCard` shows a pupil in a list. */
export const rowOf = (student: AcademicStudent) => ({
  name: student.name,
  nis: student.nis,
  school: student.school_name,
  className: classOf(student),
  dormitory: student.dormitory_name,
  withRadius: false,
});

/** Gives a text such as "Kelas VII - A", or nothing for a pupil without a class. */
export const classOf = ({ class_level_name, class: name }: AcademicStudent): string | undefined =>
  class_level_name ? `Kelas ${[class_level_name, name].filter(Boolean).join(" - ")}` : undefined;

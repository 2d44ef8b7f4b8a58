/** Students, schools, classes and dormitories, among which many screens choose. */
import { line } from "../../helpers/text";

/** Where a student learns. */
export interface Enrolment {
  school_id?: number;
  school_name?: string;
  school_level?: string;
  class_id?: number;
  /** Its name within the level. */
  class?: string;
  class_level_id?: number;
  /** Empty while the student has no class. */
  class_level_name?: string;
}

/** A student as the academic service lists them. */
export interface AcademicStudent extends Enrolment {
  id: number;
  name: string;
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

export const roomNameOf = ({ class_level, name }: SchoolClass): string => line`Kelas ${class_level} - ${name}`;

/** What a row tells of a student. */
export const rowOf = (student: AcademicStudent) => ({
  name: student.name,
  nis: student.nis,
  school: student.school_name,
  className: classOf(student),
  dormitory: student.dormitory_name,
  withRadius: false,
});

/** "Kelas VII - A"; nothing for a student without a class. */
export const classOf = ({ class_level_name, class: name }: AcademicStudent): string | undefined =>
  class_level_name ? `Kelas ${[class_level_name, name].filter(Boolean).join(" - ")}` : undefined;

import { PagedList } from "../../components/list/PagedList";
import { WholeList } from "../../components/list/WholeList";
import { useList } from "../../core/queries";
import { PickField } from "./PickField";
import type { LectureCourse, LectureFilter, StudyProgramme } from "./records";
import { courseList, majorList } from "./requests";

interface StudyFieldsProps {
  chosen: Pick<LectureFilter, "major" | "course">;
  onMajor: (major: StudyProgramme) => void;
  onCourse: (course: LectureCourse) => void;
}

/** Fields for a study programme and, once that is chosen, for one of its courses. */
export function StudyFields({ chosen, onMajor, onCourse }: StudyFieldsProps) {
  const { major, course } = chosen;
  const majors = useList(majorList());
  return (
    <>
      <PickField<StudyProgramme>
        label="Pilih Prodi"
        title="Pilih jurusan anda"
        value={major?.name}
        isChosen={({ id }) => id === major?.id}
        onPick={onMajor}
        list={(rows) => <WholeList read={majors} {...rows} />}
      />
      {major && <CourseField major={major.id} course={course} onPick={onCourse} />}
    </>
  );
}

interface CourseFieldProps {
  major: number;
  course?: LectureCourse;
  onPick: (course: LectureCourse) => void;
}

export const CourseField = ({ major, course, onPick }: CourseFieldProps) => (
  <PickField<LectureCourse>
    label="Pilih Mata Kuliah"
    title="Pilih Mata Kuliah Anda"
    value={course?.name}
    isChosen={({ id }) => id === course?.id}
    onPick={onPick}
    list={(rows) => <PagedList query={courseList(major)} {...rows} />}
  />
);

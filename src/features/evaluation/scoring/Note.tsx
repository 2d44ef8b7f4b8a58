import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { useUser } from "../../../core/user";
import { StudentInfoCard } from "../../students";
import { RemarkForm } from "../RemarkForm";
import { nameOf, nisOf } from "../students";
import { subjectOf } from "../subject";
import type { ScoringParams } from "./records";

/**
 * The remark on a pupil's report card, for the teacher of a course. It is the same remark that the homeroom teacher
 * can write.
 */
export default function Note({ route: { params } }: ScreenProps<ScoringParams>) {
  const { student, academic } = params;
  const { user } = useUser();
  return (
    <FormPage>
      <StudentInfoCard variant="primary" name={nameOf(student)} nis={nisOf(student)} />
      <RemarkForm
        student={student}
        subject={subjectOf({ academic })}
        author={{ teacher_name: String(user?.name ?? "") }}
        placeholder="Catatan untuk siswa"
        update={["Update", "diupdate"]}
      />
    </FormPage>
  );
}

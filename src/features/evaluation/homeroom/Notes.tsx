import { StatusCard } from "../../../components/look/StatusCard";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { StudentInfoCard } from "../../students";
import { RemarkForm } from "../RemarkForm";
import { nameOf } from "../students";
import { subjectOf } from "../subject";
import type { HomeroomParams } from "./records";

/** The homeroom teacher's remark on a pupil's report card. */
export default function Notes({ route: { params } }: ScreenProps<HomeroomParams>) {
  const { homeroom, student } = params;
  const { teacher_name, teacher_id } = homeroom;
  return (
    <FormPage>
      <StudentInfoCard variant="primary" name={nameOf(student)} nis={student.nis} school={student.school_name} />
      <StatusCard
        type="warning"
        message={`Catatan akan ditampilkan pada rapor ${nameOf(student)}`}
        messageVariant="smallbold"
      />
      <RemarkForm
        student={student}
        subject={subjectOf({ homeroom })}
        author={{ teacher_name, teacher_id }}
        placeholder="Belajarlah yang tekun dan disiplin, kesuksesan hanya dapat diraih dengan usaha dan kerja keras."
      />
    </FormPage>
  );
}

import { type FieldErrors, useForm } from "react-hook-form";
import { RecordForm } from "../../../components/form/RecordForm";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { askDelete } from "../../../core/askDelete";
import { showToast } from "../../../core/messages";
import { Box } from "../../../core/theme";
import { type AcademicStudent, StudentInfoCard } from "../../students";
import type { StudentRecord } from "../records";
import type { RecordValues } from "../staff/kinds";
import type { ReportKindName } from "../staffRecords";
import { reportForms } from "./forms";
import { deletionOf } from "./reports";
import { useReport } from "./useReport";

interface Params {
  kind: ReportKindName;
  /** The report to change, in the field that belongs to `kind`. */
  counselling?: StudentRecord;
  checkup?: StudentRecord;
  /** The pupil whom a new report is about. */
  student?: AcademicStudent;
}

/** Where a counsellor or a paramedic changes a report, or writes a new one. */
export default function ReportForm({ route }: ScreenProps<Params>) {
  const { kind, counselling, checkup, student } = route.params;
  const report = counselling ?? checkup;
  const { rows, fresh, read, write, missing, noun } = reportForms[kind];
  const form = useForm<RecordValues>({ mode: "onTouched", defaultValues: report ? read(report) : fresh });
  const student_id = student?.id ?? report?.student_id;
  const { save, remove, isLoading } = useReport({
    kind,
    report,
    name: student?.name ?? report?.student_name,
    isChanged: form.formState.isDirty,
  });

  const submit = (values: RecordValues) =>
    student_id ? save({ student_id, ...write(values) }) : showToast("Data tidak ditemukan");
  const complain = (errors: FieldErrors<RecordValues>) => {
    const first = rows.find(({ name }) => name in errors)?.name;
    const words = missing[first as keyof RecordValues];
    if (words) showToast(words);
  };
  return (
    <Container>
      <ScrollView saving={isLoading} style={{ flex: 1 }} contentContainerStyle={{ padding: 16 }}>
        {kind === "counseling" && (
          <Box marginBottom="m">
            <StudentInfoCard
              variant="primary"
              name={student?.name ?? report?.student_name}
              nis={student?.nis ?? report?.student_nis}
              school={student?.school_name ?? report?.school_name}
            />
          </Box>
        )}
        <RecordForm form={form} rows={rows} />
      </ScrollView>
      <ButtonRow gap="m" padding="m">
        <Button
          label="Hapus"
          {...{ bordered: true, bgColor: "white", textColor: "danger", borderColor: "danger" }}
          disabled={!report}
          onPress={() => report && askDelete({ ...deletionOf(kind, noun, report), onYes: remove })}
          loading={isLoading}
        />
        <MainButton
          bgColor="secondary"
          label="Simpan"
          loading={isLoading}
          onPress={form.handleSubmit(submit, complain)}
        />
      </ButtonRow>
    </Container>
  );
}

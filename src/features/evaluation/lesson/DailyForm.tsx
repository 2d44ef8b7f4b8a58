import { useState } from "react";
import { RadioButton } from "../../../components/form/RadioButton";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { StudentInfoCard } from "../../students";
import { ScoreAndWords } from "../ScoreAndWords";
import { nameOf, nisOf } from "../students";
import { useKept } from "../useKept";
import {
  changedReport,
  type Judgement,
  judgementOf,
  newReport,
  reportAbout,
  reportIn,
  reportOf,
  tileOf,
} from "./activeness";
import type { LessonParams, LessonStudent, Perform } from "./records";
import { changeActiveness, dailyRanking, lessonStudents, newActiveness } from "./requests";

const performs: [Perform, string][] = [
  ["active", "Aktif"],
  ["passive", "Tidak Aktif"],
];

/** Judges how a pupil took part in a lesson. */
export default function DailyForm({ route: { params } }: ScreenProps<LessonParams & { student: LessonStudent }>) {
  const { student } = params;
  const { user } = useUser();
  const [judgement, setJudgement] = useState(() => judgementOf(student));
  const change = (part: Partial<Judgement>) => setJudgement((before) => ({ ...before, ...part }));

  const list = lessonStudents(params);
  const { data: lesson } = useQuery({ ...list, showError: false, staleTime: Number.POSITIVE_INFINITY });
  // Whoever is quick opens a row that doesn't show yet what was just said of the pupil.
  const stored = reportOf(student) ?? reportIn(lesson, student);
  const { kept, alone, busy } = useKept(student, judgement.remarks !== judgementOf(student).remarks);
  const [send] = useCreate({
    ...newActiveness(newReport(student, params, judgement, user?.name)),
    refreshes: [list.name, dailyRanking(params).name],
    stored,
    only: reportAbout(student, params),
    amend: (report) => changeActiveness(changedReport(report, judgement)),
    onSuccess: () => kept(`Penilaian Harian ${nameOf(student)} berhasil di ${stored ? "update" : "buat"}.`),
  });
  const submit = () => (judgement.score ? alone(send) : showToast("Masukkan nilai terlebih dahulu"));
  return (
    <FormPage>
      <StudentInfoCard
        variant="primary"
        name={nameOf(student)}
        nis={nisOf(student)}
        school={student.student_school_name ?? student.school_name}
        score={tileOf(student)}
      />
      <Box>
        <Text variant="caption">Status Siswa</Text>
        <Box flexDirection="row">
          {performs.map(([perform, title]) => (
            <RadioButton
              key={perform}
              title={title}
              active={judgement.perform === perform}
              onPress={() => change({ perform })}
            />
          ))}
        </Box>
      </Box>
      <ScoreAndWords
        score={judgement.score}
        words={judgement.remarks}
        onScore={(score) => change({ score })}
        onWords={(remarks) => change({ remarks })}
      />
      <MainButton
        label="Simpan"
        loading={busy}
        onPress={submit}
        containerStyle={{ width: "50%", alignSelf: "flex-end" }}
      />
    </FormPage>
  );
}

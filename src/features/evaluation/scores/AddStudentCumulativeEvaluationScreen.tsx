import { useState } from "react";
import { RadioButton } from "../../../components/form/RadioButton";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { ScoreValue } from "../../../components/look/ScoreValue";
import { Tap } from "../../../components/look/Tap";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { Box, inks, Text } from "../../../core/theme";
import { readNow, useMerge } from "../../../core/useMerge";
import { isChanged } from "../../../helpers/merge";
import { calculateScore, cumulativeScores } from "../requests";
import { ScoreField } from "../ScoreField";
import { ScoreItem } from "../ScoreItem";
import type { ScoringSelection } from "../scoring/selection";
import { idOf } from "../students";
import { subjectOf } from "../subject";
import { useClosing } from "../useClosing";
import { CourseBand } from "./CourseBand";
import { Description } from "./Description";
import type { ScoreParams } from "./daily";
import type { CumulativeScore, TestScore } from "./records";
import { marksOf, marksParts, mayRetry, partsOf, type SummaryType, savedWords, testScore, testsOf } from "./semester";
import { scoreOf, summaryTiles } from "./summary";

interface SemesterParams extends ScoreParams {
  academic: ScoringSelection;
  initialScore: CumulativeScore;
  type: SummaryType;
  competency_type: string;
}

/** Scores a test of the semester or a second attempt. The service then calculates the semester's result again. */
export default function AddStudentCumulativeEvaluationScreen({ route: { params } }: ScreenProps<SemesterParams>) {
  const { initialScore: record, type, competency_type } = params;
  const [marks, setMarks] = useState(() => marksOf(type, record));
  const [retry] = useState(() => mayRetry(type, record));
  const tests = testsOf(type, record);
  const student_id = idOf(params.student);
  const subject = subjectOf(params);
  const before = marksOf(type, record, marks.test);
  const { close, run, busy: isSending } = useClosing(params.student, isChanged(marksParts, marks, before));
  const [merge, isMerging] = useMerge({
    opened: before,
    read: async () => {
      const courses = await readNow(cumulativeScores("course", student_id, subject));
      return summaryTiles(params.academic, courses, null).find(({ title }) => title === type)?.record;
    },
    fieldsOf: (now) => marksOf(type, now, marks.test),
    parts: marksParts,
  });
  const busy = isSending || isMerging;
  const [send] = useMutation({
    ...calculateScore(),
    onSuccess: (_, { body }: { body: TestScore }) => close(savedWords(body.type)),
    onSettled: () => refresh(cumulativeScores("course", student_id, subject).name),
  });
  const save = () => {
    if (!testScore(marks, before)) return showToast("Masukkan nilai terlebih dahulu");
    const { classId: class_id, course, period } = subject;
    const about = { competency_type, student_id, class_id, course_id: course?.id, period_id: period.id };
    run(() =>
      merge(marks, async (marks) => {
        const score = testScore(marks, before);
        if (score) await send({ body: { ...score, ...about } });
      }),
    );
  };
  return (
    <FormPage saving={busy}>
      <CourseBand subject={subject}>
        <ScoreValue score={scoreOf(record.result)} predicate={record.predicated ?? undefined} />
      </CourseBand>
      <Parts record={record} />
      {record.description?.desc && <Description text={record.description.desc} />}
      {tests.length > 0 && (
        <Box>
          <Text variant="bigbold">Jenis Test/Ujian</Text>
          {tests.map(([test, title]) => (
            <RadioButton
              key={test}
              title={title}
              active={test === marks.test}
              onPress={() => setMarks(marksOf(type, record, test))}
              flex={0}
            />
          ))}
        </Box>
      )}
      <Text variant="bigbold">Penilaian</Text>
      <Box flexDirection="row" gap="m">
        <ScoreField
          title={{ label: "Nilai Hasil" }}
          value={marks.main}
          onChange={(main) => setMarks({ ...marks, main })}
          editable={type === "Pengetahuan" && !busy}
          containerStyle={{ flex: 1 }}
        />
        {retry && (
          <ScoreField
            title={{ label: "Remedi" }}
            value={marks.remedial}
            onChange={(remedial) => setMarks({ ...marks, remedial })}
            editable={!busy}
            containerStyle={{ flex: 1 }}
          />
        )}
      </Box>
      {(type === "Pengetahuan" || retry) && <MainButton label="Simpan" loading={busy} onPress={save} />}
    </FormPage>
  );
}

/** The scores that the result is made of. A tap shows or hides them. */
function Parts({ record }: { record: CumulativeScore }) {
  const [open, setOpen] = useState(false);
  return (
    <Box backgroundColor="white">
      <Tap onPress={() => setOpen(!open)} aria-expanded={open} style={{ flexDirection: "row", minHeight: 44 }}>
        <Text variant="bigbold" flex={1}>
          Nilai-Nilai
        </Text>
        <Icons.Feather name={open ? "chevron-up" : "chevron-down"} size={20} color={inks.text} />
      </Tap>
      <ScoreItem title="KKM" textTransform="uppercase" score={scoreOf(record.criteria)} isRemedi />
      {open && partsOf(record).map((part) => <ScoreItem key={part.title} {...part} />)}
    </Box>
  );
}

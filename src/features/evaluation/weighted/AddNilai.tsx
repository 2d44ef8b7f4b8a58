import { useState } from "react";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showToast } from "../../../core/messages";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { StudentInfoCard } from "../../students";
import type { ScoringParams } from "../scoring/records";
import { nameOf, nisOf } from "../students";
import { GivenScores } from "./GivenScores";
import { IndicatorItem } from "./IndicatorItem";
import { indicatorsOf, isScored, scoresBody } from "./indicators";
import { type AssessmentHistory, addScores, assessmentHistory, type Indicator } from "./requests";
import { ScoreSheet } from "./ScoreSheet";

const NO_INDICATORS =
  "Belum ada Indikator Penilaian. Silahkan hubungi Admin terlebih dahulu untuk menentukan Indikator Penilaian.";

/** Scores a pupil in the tests of a course. Each test counts for a share of the result. */
export default function AddNilai({ route: { params } }: ScreenProps<ScoringParams>) {
  const { student, academic } = params;
  const [rows, setRows] = useState(() => indicatorsOf(params));
  const [adding, setAdding] = useState(false);
  const call = assessmentHistory(params);
  const read = useList<AssessmentHistory>({ ...call, showError: false });
  const [history] = read.data ?? [];
  const open = rows.filter((row) => !isScored(history, row));
  const [add, { isLoading }] = useCreate({
    ...addScores(),
    refreshes: [call.name],
    // Empties the fields that were sent. A score that the user has typed since stays.
    onSuccess: (_, { body }: { body: ReturnType<typeof scoresBody> }) =>
      setRows((now) => now.map((row) => (body.scores.includes(row) ? { ...row, score: undefined } : row))),
  });
  const type = (typed: Indicator, score: string) =>
    setRows((now) => now.map((row) => (row.assessment_id === typed.assessment_id ? { ...row, score } : row)));
  return (
    <Container>
      <StudentInfoCard
        variant="primary"
        withRadius={false}
        name={nameOf(student)}
        nis={`${nisOf(student) ?? ""} - ${academic.mapel_name_input}`}
      />
      <Loaded read={read}>
        {() => (
          <ScrollView
            contentContainerStyle={{ padding: 16, gap: 8 }}
            refreshControl={<RefreshControl refreshing={read.isFetching || isLoading} onRefresh={read.refetch} />}
          >
            {history?.guardian_reply && (
              <Box padding="m" borderRadius="s" backgroundColor="primaryLightest">
                <Text variant="bold">Komentar Wali :</Text>
                <Text variant="body_2">{`- ${history.guardian_reply}`}</Text>
              </Box>
            )}
            {history?.student_assessment_scores?.length ? (
              <GivenScores scores={history.student_assessment_scores} list={call} />
            ) : (
              <Text variant="body_2" textAlign="center">
                Belum Ada Nilai
              </Text>
            )}
          </ScrollView>
        )}
      </Loaded>
      {read.data && (!history || open.length > 0) && (
        <FloatingButton
          iconName="add"
          accessibilityLabel="Tambah Nilai"
          onPress={() => (rows.length ? setAdding(true) : showToast(NO_INDICATORS))}
        />
      )}
      <ScoreSheet
        isVisible={adding}
        height="50%"
        onClose={() => setAdding(false)}
        onPress={() => add({ body: scoresBody(params, open) })}
      >
        {open.map((row) => (
          <IndicatorItem key={row.assessment_id} row={row} onChange={(score) => type(row, score)} />
        ))}
      </ScoreSheet>
    </Container>
  );
}

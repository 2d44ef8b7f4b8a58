import { type ReactNode, useState } from "react";
import { Accordion } from "../../../components/look/Accordion";
import type { ScoreGroup } from "../../../components/look/scores";
import { Tap } from "../../../components/look/Tap";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import { navigate } from "../../../core/navigation";
import { refresh, useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import CompetenceFilter, { TypeDot } from "../competences/CompetenceFilter";
import { ofGroup } from "../competences/types";
import { dailyScoresOf, summariesOf } from "../requests";
import { idOf } from "../students";
import { subjectOf } from "../subject";
import { DayCard } from "./DayCard";
import type { ScoreParams } from "./daily";

interface WeeklyEvaluationProps {
  /** The parameters of the screen that shows the scores. */
  params: ScoreParams;
  type?: ScoreGroup;
  /** What stands above the scores and scrolls with them. */
  children?: ReactNode;
}

/** A pupil's daily scores in one course, or for attitudes. */
export function WeeklyEvaluation({ params, type = "Pengetahuan & Keterampilan", children }: WeeklyEvaluationProps) {
  const evaluationType = ofGroup(type);
  const student = idOf(params.student);
  const call = dailyScoresOf(evaluationType).list(student, subjectOf(params));
  const read = useList(call);
  const [filter, setFilter] = useState<string>();
  const shown = read.data?.filter(({ competency_type }) => !filter || competency_type === filter);
  const add = () =>
    navigate("attendance", {
      screen: "add_student_evaluation",
      params: { ...params, data: undefined, isFinalScore: !shown?.length, evaluationType },
    });
  return (
    <ScrollView
      contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}
      refreshControl={
        <RefreshControl refreshing={read.isFetching} onRefresh={() => refresh(call.name, ...summariesOf(student))} />
      }
    >
      {children}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center" gap="s">
        <Text variant="title_2" accessibilityRole="header">
          {`Penilaian ${type === "Sikap" ? type : "Harian"}`}
        </Text>
        {shown && (
          <Tap onPress={add} hitSlop={12}>
            <Text variant="smallbold" color="primary">
              Tambah Penilaian
            </Text>
          </Tap>
        )}
      </Box>
      <CompetenceFilter filter={filter} toggleFilter={setFilter} evaluationType={evaluationType} />
      <Loaded read={{ ...read, data: shown }}>
        {(scores) =>
          scores.length ? (
            <Box>
              <Accordion
                several
                sections={scores.map((score) => ({
                  key: String(score.id),
                  title: score.competency_title,
                  icon: <TypeDot type={score.competency_type} />,
                  rows: [score],
                }))}
                renderRow={(score) => <DayCard score={score} params={params} list={call.name} />}
              />
            </Box>
          ) : (
            <Text variant="body_2" color="greyDark" textAlign="center" padding="l">
              Belum ada penilaian.
            </Text>
          )
        }
      </Loaded>
    </ScrollView>
  );
}

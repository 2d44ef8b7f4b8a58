import { ScrollView } from "react-native";
import { Tap } from "../../../components/look/Tap";
import { Loaded } from "../../../components/page/Loaded";
import { closeAlert, showAlert } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { useQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { cumulativeScores } from "../requests";
import { ScoreItem } from "../ScoreItem";
import type { ScoringSelection } from "../scoring/selection";
import { idOf } from "../students";
import { subjectOf } from "../subject";
import { Description } from "./Description";
import type { ScoreParams } from "./daily";
import type { SummaryType } from "./semester";
import { type SummaryTile, scoreOf, summaryTiles } from "./summary";

/** What a pupil's scores in one semester add up to, in one course and for attitudes. */
export function CumulativeEvaluation({ params }: { params: ScoreParams & { academic: ScoringSelection } }) {
  const student = idOf(params.student);
  const subject = subjectOf(params);
  const courses = useQuery({ ...cumulativeScores("course", student, subject), optional: true });
  const attitudes = useQuery({ ...cumulativeScores("non_course", student, subject), optional: true });
  const both = [courses, attitudes];
  const read = {
    data: both.every(({ data }) => data !== undefined) ? {} : undefined,
    error: courses.error ?? attitudes.error,
    refetch: () => {
      for (const one of both) if (one.error) one.refetch();
    },
  };
  const open = ({ title, group, record }: SummaryTile) => {
    if (!record) return;
    if (group === "Sikap") return describe(record.description?.desc);
    const { competency_type } = record;
    if (!competency_type) return;
    navigate("attendance", {
      screen: "add_student_cumulative_evaluation",
      params: { ...params, initialScore: record, type: title as SummaryType, competency_type },
    });
  };
  return (
    <Box>
      <Text variant="title_2" accessibilityRole="header">
        Penilaian-Penilaian
      </Text>
      <Loaded read={read}>
        {() => <Tiles tiles={summaryTiles(params.academic, courses.data, attitudes.data)} onOpen={open} />}
      </Loaded>
    </Box>
  );
}

function Tiles({ tiles, onOpen }: { tiles: SummaryTile[]; onOpen: (tile: SummaryTile) => void }) {
  const filled = tiles.filter(({ record }) => record);
  if (!filled.length)
    return (
      <Text variant="caption" color="greyDark" marginTop="m">
        Data belum ada, buat penilaian harian terlebih dahulu.
      </Text>
    );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 16 }}>
      {filled.map((tile) => (
        <ScoreItem
          key={tile.title}
          title={tile.title}
          score={scoreOf(tile.record?.result)}
          predicate={tile.record?.predicated ?? undefined}
          description={tile.description}
          evaluationType={tile.group}
          isRemedi={tile.failed}
          onPress={() => onOpen(tile)}
        />
      ))}
    </ScrollView>
  );
}

/** Shows what the service says about an attitude. A tap anywhere closes the window. */
const describe = (text?: string | null) =>
  showAlert({
    alertType: "custom",
    dismissable: true,
    customAlert: (
      <Tap onPress={closeAlert} dim={1} style={{ width: "80%", alignSelf: "center" }}>
        <Box backgroundColor="white" borderRadius="s" padding="m">
          <Description text={text} />
        </Box>
      </Tap>
    ),
  });

import { ScoreValue } from "../../../components/look/ScoreValue";
import { Tap } from "../../../components/look/Tap";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { Stored } from "../Stored";
import { endTest, scoreIn } from "./program";
import type { ScoringParams } from "./records";
import { programReport } from "./requests";

/** A pupil's score in a programme. */
export function ProgramEvaluation({ params }: { params: ScoringParams }) {
  const open = () => navigate("add_nilai_program", params);
  return (
    <Box padding="m" gap="m" flex={1}>
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="title_2">Penilaian</Text>
        <Link label="Tambah Penilaian" onPress={open} />
      </Box>
      <Stored read={programReport(params)}>
        {(report) =>
          report ? (
            <Box flexDirection="row" alignItems="center" gap="m">
              <ScoreValue score={scoreIn(report)} />
              <Text variant="bold" flex={1}>
                {endTest(params.academic).title}
              </Text>
              <Link label="Update Nilai" onPress={open} />
            </Box>
          ) : (
            <Text variant="body_2" color="greyDark" textAlign="center">
              Belum ada penilaian.
            </Text>
          )
        }
      </Stored>
    </Box>
  );
}

const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Tap onPress={onPress} hitSlop={12}>
    <Text variant="smallbold" color="primary">
      {label}
    </Text>
  </Tap>
);

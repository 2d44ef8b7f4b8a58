import { StyleSheet } from "react-native";
import { Icons } from "../../../components/look/Icons";
import { PressArea, PressName } from "../../../components/look/PressArea";
import { popupImage } from "../../../components/look/popupImage";
import { ScoreValue } from "../../../components/look/ScoreValue";
import { Box, inks, Text } from "../../../core/theme";
import type { LksEvaluation } from "./records";
import { getEvaluationTitle } from "./titles";

const scoreOf = ({ score }: LksEvaluation) => (score === undefined || score === null ? undefined : Number(score));

export function LksEvaluationItem({ evaluation, onPress }: { evaluation: LksEvaluation; onPress: () => void }) {
  const { lks_name, description, image } = evaluation;
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <ScoreValue score={scoreOf(evaluation)} />
      <Box flex={1}>
        <PressName>
          <Text variant="subtitle_2" style={{ textTransform: "capitalize" }}>
            {getEvaluationTitle(evaluation)}
          </Text>
          <Text variant="caption" color="greyDark" numberOfLines={1}>{`Tema : ${lks_name ?? ""}`}</Text>
        </PressName>
        {!!(image || description) && (
          <Text variant="caption" color="greyDark">
            {!!image && (
              <Text color="info" accessibilityRole="link" onPress={() => popupImage(image)}>
                {"Lihat gambar, "}
              </Text>
            )}
            {description}
          </Text>
        )}
      </Box>
      <Icons.Feather name="chevron-right" size={22} color={inks.text} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16, padding: 16, borderRadius: 8, backgroundColor: "white" },
});

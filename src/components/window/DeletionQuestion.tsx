import { StyleSheet } from "react-native";
import { Box, Text } from "../../core/theme";
import { ScrollView } from "../page/ScrollView";
import { Answers } from "./Answers";

interface DeletionQuestionProps {
  /** Such as "Hapus Pertanyaan Berikut ?". */
  question: string;
  /** What would be deleted: texts, each with a label above it, which may be empty. */
  about: [label: string, text?: string | null][];
  loading?: boolean;
  onYes: () => void;
  onBack: () => void;
}

/** The content of a sheet that asks whether something is to be deleted. */
export const DeletionQuestion = ({ question, about, loading, onYes, onBack }: DeletionQuestionProps) => (
  <>
    <ScrollView contentContainerStyle={styles.question}>
      <Text variant="body_2">{question}</Text>
      {about.map(([label, text]) => (
        <Box key={label} alignItems="center">
          {!!label && <Text variant="body_2">{label}</Text>}
          <Text variant="bold" textAlign="center">
            {text}
          </Text>
        </Box>
      ))}
    </ScrollView>
    <Answers label="Hapus" color="danger" loading={loading} onPress={onYes} onBack={onBack} />
  </>
);

const styles = StyleSheet.create({ question: { flexGrow: 1, justifyContent: "center", alignItems: "center", gap: 4 } });

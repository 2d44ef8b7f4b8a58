import { StyleSheet } from "react-native";
import { Box, Text } from "../../core/theme";
import { ScrollView } from "../page/ScrollView";
import { Answers } from "./Answers";

interface DeletionQuestionProps {
  /** "Hapus Pertanyaan Berikut ?" */
  question: string;
  /** Tells what would be gone, each line perhaps with words before it. */
  about: [label: string, text?: string | null][];
  loading?: boolean;
  onYes: () => void;
  onBack: () => void;
}

/** What a sheet says that asks before something is deleted. */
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

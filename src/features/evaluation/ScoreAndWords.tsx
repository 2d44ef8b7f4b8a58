import { RNTextInput } from "../../components/form/RNTextInput";
import { ScoreField } from "./ScoreField";

interface ScoreAndWordsProps {
  score?: number;
  words: string;
  onScore: (score?: number) => void;
  onWords: (words: string) => void;
}

/** The fields for a score, which is required, and for the teacher's words about it. */
export const ScoreAndWords = ({ score, words, onScore, onWords }: ScoreAndWordsProps) => (
  <>
    <ScoreField
      title={{ label: "Nilai", type: "require" }}
      value={score}
      onChange={onScore}
      containerStyle={{ marginBottom: undefined }}
    />
    <RNTextInput
      label="Deskripsi"
      placeholder="Belajar lebih giat lagi"
      value={words}
      onChangeText={onWords}
      numberOfLines={4}
      containerStyle={{ marginBottom: undefined }}
    />
  </>
);

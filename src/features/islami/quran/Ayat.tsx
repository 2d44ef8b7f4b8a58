import { memo, useMemo } from "react";
import { StyleSheet } from "react-native";
import { Card } from "../../../components/look/Card";
import { Divider } from "../../../components/look/Divider";
import { Box, Text } from "../../../core/theme";
import { useVerseFont } from "../../../device/verseFont";
import type { QuranVerse } from "../records";
import { TajweedVerse, verseStyle } from "./TajweedVerse";

function useVerseConfig() {
  const fontFamily = useVerseFont();
  return useMemo(() => ({ style: { ...verseStyle, fontFamily } }), [fontFamily]);
}

interface WordsProps extends Pick<QuranVerse, "latin" | "translation"> {
  justified?: boolean;
}

function Words({ latin, translation, justified }: WordsProps) {
  const textAlign = justified ? "justify" : undefined;
  if (!latin && !translation) return null;
  return (
    <Box gap="s">
      {!!latin && (
        <Text variant="body_2" color="primary" textAlign={textAlign}>
          {latin}
        </Text>
      )}
      {!!translation && (
        <>
          <Text variant="body_2" fontWeight="bold">
            Artinya :
          </Text>
          <Text variant="body_2" textAlign={textAlign}>
            {translation}
          </Text>
        </>
      )}
    </Box>
  );
}

/** A verse of the Quran, as a row of its chapter. */
export const Ayat = memo(function Ayat({ arabic, verse_number, latin, translation }: QuranVerse) {
  const config = useVerseConfig();
  return (
    <Box backgroundColor="white" borderRadius="m" padding="m" gap="m" marginHorizontal="s">
      <TajweedVerse verse={arabic} verseNumber={verse_number} config={config} />
      <Words latin={latin} translation={translation} justified />
    </Box>
  );
});

interface AyatItemProps extends Omit<QuranVerse, "verse_number"> {
  verseNumber?: number;
  title?: string;
}

/** A single verse on a card. */
export const AyatItem = memo(function AyatItem({ title, arabic, verseNumber, latin, translation }: AyatItemProps) {
  const config = useVerseConfig();
  return (
    <Card borderRadius="m" style={styles.card}>
      {!!title && (
        <>
          <Text variant="subtitle_2" fontWeight="bold" padding="m">
            {title}
          </Text>
          <Divider />
        </>
      )}
      <Box padding="m" gap="m">
        <TajweedVerse verse={arabic} verseNumber={verseNumber} config={config} />
        <Words latin={latin} translation={translation} />
      </Box>
    </Card>
  );
});

const styles = StyleSheet.create({ card: { margin: 16 } });

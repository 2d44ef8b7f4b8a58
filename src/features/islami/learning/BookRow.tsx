import { StyleSheet } from "react-native";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { Box, Text } from "../../../core/theme";
import type { LibraryBook } from "../records";
import { TopicNames } from "./TopicNames";

export const BookRow = ({ book, onPress }: { book: LibraryBook; onPress: () => void }) => (
  <Tap onPress={onPress} style={styles.row}>
    <Picture source={book.cover} label="" fit="contain" style={styles.cover} />
    <Box flex={1} gap="xs">
      <Text variant="bold" numberOfLines={2}>
        {book.title}
      </Text>
      <Text variant="caption" color="greyText" numberOfLines={4}>
        {book.author}
      </Text>
      <TopicNames topics={book.learning_material_topics} />
    </Box>
  </Tap>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 16, padding: 8, borderRadius: 8, backgroundColor: "white" },
  cover: { width: 100, height: 100 },
});

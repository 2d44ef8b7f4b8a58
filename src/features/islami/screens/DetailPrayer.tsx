import { StyleSheet } from "react-native";
import { WholeList } from "../../../components/list/WholeList";
import { ArabicText } from "../../../components/look/ArabicText";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { recitationList } from "../requests";

export default function DetailPrayer({ route }: ScreenProps<{ title: string; prayerId: number }>) {
  const { title, prayerId } = route.params;
  const recitations = useList({ ...recitationList(prayerId), showError: false });
  return (
    <Container backgroundColor="background">
      <WholeList
        read={recitations}
        noEmptyComponent
        contentContainerStyle={styles.list}
        renderItem={({ item: { arabic, latin, translation } }) => (
          <Box backgroundColor="white" borderRadius="m" padding="m" gap="s" marginHorizontal="m">
            <Text variant="subtitle_1">{title}</Text>
            <ArabicText>{arabic}</ArabicText>
            <Text variant="body_2" color="primary">
              {latin}
            </Text>
            <Text variant="body_2">{translation}</Text>
          </Box>
        )}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 16 } });

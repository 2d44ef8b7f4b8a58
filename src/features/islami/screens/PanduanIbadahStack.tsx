import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { ListRow } from "../../../components/list/ListRow";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Tabs } from "../../../components/page/Tabs";
import { useList } from "../../../core/queries";
import { worshipList } from "../requests";

/** The guides of one kind; the kinds are told apart by their places. */
function Guides({ place }: { place: number }) {
  const { navigate } = useNavigation<ScreenProps["navigation"]>();
  const categories = useList({ ...worshipList(), showError: false });
  return (
    <WholeList
      read={{ ...categories, data: categories.data && (categories.data[place]?.worships ?? []) }}
      contentContainerStyle={styles.list}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <ListRow title={item.title} onPress={() => navigate("DetailWorship", item)} />}
    />
  );
}

export default () => (
  <Container backgroundColor="background">
    <Tabs tabs={["Wajib", "Sunnah", "Lainnya"].map((name, place) => ({ name, content: <Guides place={place} /> }))} />
  </Container>
);

const styles = StyleSheet.create({ list: { paddingVertical: 16 } });

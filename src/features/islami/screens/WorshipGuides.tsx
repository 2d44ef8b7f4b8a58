import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { ListRow } from "../../../components/list/ListRow";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Tabs } from "../../../components/page/Tabs";
import { useQuery } from "../../../core/queries";
import { pageOf, type Reply } from "../../../core/reads";
import type { WorshipCategory } from "../records";
import { worshipList } from "../requests";

/** The kinds of guides. The application knows them by their order, so a kind that is missing becomes an empty one. */
const kindsOf = ({ data }: Reply<unknown>): Reply<WorshipCategory[]> => ({
  data: pageOf<WorshipCategory>(Array.isArray(data) ? data.map((kind) => kind ?? { worships: [] }) : data).items,
});

/** The guides of one kind. */
function Guides({ place }: { place: number }) {
  const { navigate } = useNavigation<ScreenProps["navigation"]>();
  const categories = useQuery({ ...worshipList(), select: kindsOf, showError: false });
  return (
    <WholeList
      read={{ ...categories, data: categories.data && (categories.data[place]?.worships ?? []) }}
      contentContainerStyle={styles.list}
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

import { ListRow } from "../../../components/list/ListRow";
import type { ScreenProps } from "../../../components/page/routes";
import { ReadingList } from "../ReadingList";
import { doaList } from "../requests";

export default ({ navigation }: ScreenProps) => (
  <ReadingList
    call={doaList()}
    nameOf={({ name }) => name}
    placeholder="Cari Do'a"
    renderRow={({ id, name }) => (
      <ListRow title={name} onPress={() => navigation.navigate("DetailPrayer", { title: name, prayerId: id })} />
    )}
  />
);

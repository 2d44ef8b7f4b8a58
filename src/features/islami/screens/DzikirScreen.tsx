import { ListRow } from "../../../components/list/ListRow";
import type { ScreenProps } from "../../../components/page/routes";
import { ReadingList } from "../ReadingList";
import { dhikrList } from "../requests";

export default ({ navigation }: ScreenProps) => (
  <ReadingList
    call={dhikrList()}
    nameOf={({ title }) => title}
    placeholder="Cari Judul Dzikir"
    emptyMessage="Belum ada dzikir dengan kategori ini."
    tellsEmpty
    renderRow={({ title, content }) => (
      <ListRow title={title} onPress={() => navigation.navigate("DetailDhikr", { title, content })} />
    )}
  />
);

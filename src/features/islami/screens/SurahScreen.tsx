import { ListRow } from "../../../components/list/ListRow";
import type { ScreenProps } from "../../../components/page/routes";
import { withDashes } from "../../../helpers/text";
import { ReadingList } from "../ReadingList";
import { chapterList } from "../requests";

export default ({ navigation }: ScreenProps) => (
  <ReadingList
    call={chapterList()}
    nameOf={({ title_id }) => title_id}
    placeholder="Cari Surah Al-Qur'an"
    emptyMessage="Tidak ada surah dengan kategori ini."
    renderRow={({ id, title_id, title_arabic, total_verses }) => (
      <ListRow
        type="quran-list"
        title={withDashes`${title_id} (${total_verses} ayat)`}
        arab={title_arabic}
        onPress={() => navigation.navigate("QuranDetail", { surahId: id, title: title_id, totalSurah: total_verses })}
      />
    )}
  />
);

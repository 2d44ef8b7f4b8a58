import { Rows } from "../../components/list/Rows";
import { FeatureTitle } from "../../components/page/FeatureTitle";
import { navigate } from "../../core/navigation";
import { useList } from "../../core/queries";
import { Box } from "../../core/theme";
import { NewsRow } from "./NewsRow";
import { newsPreview } from "./requests";

/** The latest news and articles. Shows nothing if there are none. */
export function NewsPreview() {
  const { data: news = [] } = useList(newsPreview("news"));
  const { data: articles = [] } = useList(newsPreview("articles"));
  const rows = [news, articles].flatMap((items, list) => items.map((item) => ({ key: `${list}-${item.id}`, item })));
  if (rows.length === 0) return null;
  return (
    <Box padding="m">
      <FeatureTitle title="Berita & Artikel" chevron onPress={() => navigate("news_list")} />
      <Box style={{ gap: 10 }}>
        <Rows of={rows} keyOf={({ key }) => key}>
          {({ item }) => <NewsRow item={item} underline />}
        </Rows>
      </Box>
    </Box>
  );
}

import { useState } from "react";
import { PagedList } from "../../../components/list/PagedList";
import { TabButton } from "../../../components/look/TabButton";
import { Container } from "../../../components/page/Container";
import { Header } from "../../../components/page/Header";
import { goBack } from "../../../core/navigation";
import { Box } from "../../../core/theme";
import { NewsRow } from "../NewsRow";
import { type NewsItem, type NewsKind, newsList } from "../requests";

const tabs: { kind: NewsKind; title: string }[] = [
  { kind: "news", title: "Berita" },
  { kind: "articles", title: "Artikel" },
];

/** All news and all articles, under a tab each. */
export default function NewsArticle() {
  const [selected, setSelected] = useState<NewsKind>("news");
  return (
    <Container>
      <Header title="Berita & Artikel" onPress={goBack} />
      <Box flexDirection="row" accessibilityRole="tablist">
        {tabs.map(({ kind, title }) => (
          <TabButton
            key={kind}
            title={title}
            selected={kind === selected}
            onPress={() => setSelected(kind)}
            line="green"
          />
        ))}
      </Box>
      <PagedList<NewsItem>
        key={selected}
        query={newsList(selected)}
        renderItem={({ item }) => (
          <Box borderWidth={10} borderColor="white" borderRadius="l" backgroundColor="white">
            <NewsRow item={item} />
          </Box>
        )}
        emptyMessage="Belum ada artikel"
        contentContainerStyle={{ paddingHorizontal: 8, paddingVertical: 10 }}
      />
    </Container>
  );
}

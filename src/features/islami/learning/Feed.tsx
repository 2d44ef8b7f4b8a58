import { type ReactElement, useState } from "react";
import { MySearchInput } from "../../../components/form/MySearchInput";
import { PagedList } from "../../../components/list/PagedList";
import type { PageData } from "../../../core/records";
import type { Call } from "../../../core/request";
import { Box } from "../../../core/theme";
import { TopicFilter } from "./TopicFilter";

interface FeedProps<Item> {
  list: Call<PageData<Item>>;
  placeholder: string;
  renderItem: (row: { item: Item }) => ReactElement;
}

/**
 * A list of questions or books, to search and to filter by topic. The results of a search load all at once, not page by
 * page.
 */
export function Feed<Item>({ list, placeholder, renderItem }: FeedProps<Item>) {
  const [search, setSearch] = useState("");
  const [topic, setTopic] = useState<number>();
  return (
    <>
      <Box flexDirection="row" alignItems="flex-end" gap="s" padding="m" backgroundColor="white">
        <MySearchInput
          placeholder={placeholder}
          onSearch={setSearch}
          containerStyle={{ flex: 1, marginBottom: undefined }}
        />
        <TopicFilter chosen={topic} onChoose={setTopic} />
      </Box>
      <PagedList
        query={{
          ...list,
          params: { search, topic_id: topic ?? "" },
          pagination: !search,
          keepPreviousData: true,
        }}
        renderItem={renderItem}
        emptyMessage="Tidak Ada Data"
        contentContainerStyle={{ padding: 16 }}
      />
    </>
  );
}

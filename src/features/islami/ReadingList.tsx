import { type ReactElement, useState } from "react";
import { MySearchInput } from "../../components/form/MySearchInput";
import { WholeList } from "../../components/list/WholeList";
import { TextPlaceholder } from "../../components/look/TextPlaceholder";
import { Container } from "../../components/page/Container";
import type { Kept } from "../../core/copies";
import { useList } from "../../core/queries";
import type { Call } from "../../core/request";
import { Box } from "../../core/theme";

interface ReadingListProps<Item> {
  call: Call<Item[]> & { kept: Kept };
  /** What is searched. */
  nameOf: (item: Item) => string;
  placeholder: string;
  emptyMessage?: string;
  /** Says below an empty list that there is nothing at all. */
  tellsEmpty?: boolean;
  /** Shows no rows while the list is pulled. */
  hides?: boolean;
  renderRow: (item: Item) => ReactElement;
}

/** A list that is there as a whole, also without a connection, under a box that searches it. */
export function ReadingList<Item>({ call, nameOf, renderRow, ...texts }: ReadingListProps<Item>) {
  const { placeholder, emptyMessage, tellsEmpty, hides } = texts;
  const [search, setSearch] = useState("");
  const [pulled, setPulled] = useState(false);
  const list = useList({ ...call, showError: false });
  const wanted = search.toLowerCase();
  const rows = list.data?.filter((item) => String(nameOf(item)).toLowerCase().includes(wanted));
  const pull = () => {
    setPulled(true);
    return list.refetch().finally(() => setPulled(false));
  };
  return (
    <Container backgroundColor="background">
      <Box padding="m">
        <MySearchInput placeholder={placeholder} onSearch={setSearch} />
      </Box>
      <WholeList
        read={{ ...list, data: pulled && hides ? [] : rows, isFetching: pulled, refetch: pull }}
        emptyMessage={emptyMessage}
        keyExtractor={(_, index) => String(index)}
        // Rows without buttons are scrolled with the keyboard, too.
        tabIndex={0}
        renderItem={({ item }) => renderRow(item)}
        ListFooterComponent={
          tellsEmpty && !pulled && list.data?.length === 0 ? <TextPlaceholder text="Tidak Ada Data" /> : undefined
        }
      />
    </Container>
  );
}

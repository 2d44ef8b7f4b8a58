import { type ReactElement, useState } from "react";
import { MySearchInput } from "../../components/form/MySearchInput";
import { WholeList } from "../../components/list/WholeList";
import { TextPlaceholder } from "../../components/look/TextPlaceholder";
import { Container } from "../../components/page/Container";
import type { Kept } from "../../core/copies";
import { useList } from "../../core/queries";
import type { Call } from "../../core/request";
import { Box } from "../../core/theme";
import { contains } from "../../helpers/text";

interface ReadingListProps<Item> {
  call: Call<Item[]> & { kept: Kept };
  /** The text of a row in which the search looks. */
  nameOf: (item: Item) => string;
  placeholder: string;
  emptyMessage?: string;
  /** Shows "Tidak Ada Data" if the service has no rows at all. */
  tellsEmpty?: boolean;
  /** Shows no rows while the user reloads the list by pulling it down. */
  hides?: boolean;
  renderRow: (item: Item) => ReactElement;
}

/** A list that loads as a whole, with a search box above. It also shows without a connection, from the phone's copy. */
export function ReadingList<Item>({ call, nameOf, renderRow, ...texts }: ReadingListProps<Item>) {
  const { placeholder, emptyMessage, tellsEmpty, hides } = texts;
  const [search, setSearch] = useState("");
  const [pulled, setPulled] = useState(false);
  const list = useList({ ...call, showError: false });
  const rows = list.data?.filter((item) => contains(String(nameOf(item)), search));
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
        renderItem={({ item }) => renderRow(item)}
        ListFooterComponent={
          tellsEmpty && !pulled && list.data?.length === 0 ? <TextPlaceholder text="Tidak Ada Data" /> : undefined
        }
      />
    </Container>
  );
}

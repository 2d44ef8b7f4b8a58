import { PagedList, type PagedListProps } from "../../../components/list/PagedList";
import { Row, type RowProps } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";

interface EntryListProps<Entry> {
  query: PagedListProps<Entry>["query"];
  textsOf: (entry: Entry) => Pick<RowProps, "title" | "lines">;
  /** Opens the form with this entry or, without one, an empty form. */
  onOpen: (entry?: Entry) => void;
}

/** A list of the officers' entries. A tap opens an entry, and a button adds one. */
export const EntryList = <Entry,>({ query, textsOf, onOpen }: EntryListProps<Entry>) => (
  <Container backgroundColor="background">
    <PagedList
      query={query}
      renderItem={({ item }) => <Row {...textsOf(item)} borderRadius="s" onPress={() => onOpen(item)} />}
      emptyMessage="Tidak ada data"
      contentContainerStyle={{ padding: 16 }}
    />
    <FloatingButton label="Tambah" iconName="add" onPress={() => onOpen()} />
  </Container>
);

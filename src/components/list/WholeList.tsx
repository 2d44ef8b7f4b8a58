import { Loaded, type Read } from "../page/Loaded";
import { FlatList, type FlatListProps } from "./FlatList";

export interface WholeListProps<Item> extends Omit<FlatListProps<Item>, "data" | "refreshing"> {
  /** What `useList` returns. The caller may leave out some rows. */
  read: Read<Item[]>;
}

/** A list that loads as a whole, not page by page. If that fails, the user can try again. */
export const WholeList = <Item,>({ read, ...props }: WholeListProps<Item>) => (
  <Loaded<Item[]> read={read}>
    {(rows) => <FlatList data={rows} refreshing={read.isFetching} onRefresh={() => void read.refetch()} {...props} />}
  </Loaded>
);

import type { ServiceError } from "../../core/reads";
import { Loaded } from "../page/Loaded";
import { FlatList, type FlatListProps } from "./FlatList";

export interface WholeListProps<Item> extends Omit<FlatListProps<Item>, "data" | "refreshing"> {
  /** What `useList` returned, perhaps with fewer rows. */
  read: { data: Item[] | undefined; isFetching: boolean; error: ServiceError | null; refetch: () => unknown };
}

/** A list that comes without pages, and offers another try when it doesn't. */
export const WholeList = <Item,>({ read, ...props }: WholeListProps<Item>) => (
  <Loaded<Item[]> read={read}>
    {(rows) => <FlatList data={rows} refreshing={read.isFetching} onRefresh={() => void read.refetch()} {...props} />}
  </Loaded>
);

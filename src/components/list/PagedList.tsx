import type { FlashListRef } from "@shopify/flash-list";
import { useEffect, useMemo, useRef } from "react";
import { useInfiniteQuery } from "../../core/queries";
import { Box, Text } from "../../core/theme";
import { Button } from "../look/Button";
import { Failed } from "../page/Failed";
import { FlatList, type FlatListProps } from "./FlatList";
import { idOf } from "./Rows";

type Query<Item> = Parameters<typeof useInfiniteQuery<Item>>[0];
type Managed = "ref" | "data" | "refreshing" | "onEndReached" | "isFetchingNextPage" | "ListFooterComponent";

export interface PagedListProps<Item> extends Omit<FlatListProps<Item>, Managed> {
  /** The call and its options; a screen that needs the rows itself reads the same query once more. */
  query: Query<Item>;
  /** Told of a pull, which loads the list anew by itself. */
  onRefresh?: () => void;
}

/** A list that loads page by page, and offers another try for whatever didn't load. */
export function PagedList<Item>({ query, keyExtractor = idOf, onRefresh, ...props }: PagedListProps<Item>) {
  const { paginatedData, error, nextPageFailed, isFetching, isFetchingNextPage, ...list } = useInfiniteQuery(query);
  // A row that was added meanwhile pushes another one from the end of its page to the start of the next. While a load
  // runs nothing more is asked for, so the list gets its rows anew when it has ended, and tells once more that it ends.
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write the key's function in place
  const rows = useMemo(
    () => [...new Map(paginatedData.map((item, index) => [keyExtractor(item, index), item])).values()],
    [paginatedData, isFetching],
  );
  const failed = !!error && rows.length === 0;

  const view = useRef<FlashListRef<Item>>(null);
  const asked = JSON.stringify([query.url, query.params, query.keys]);
  const former = useRef(asked);
  useEffect(() => {
    // What another search or filter finds is read from its start.
    if (asked !== former.current) view.current?.scrollToOffset({ offset: 0, animated: false });
    former.current = asked;
  }, [asked]);
  return (
    <FlatList
      ref={view}
      onRefresh={() => {
        list.restart();
        onRefresh?.();
      }}
      {...props}
      {...(failed && {
        emptyIlustration: <Failed onRetry={list.refetch} error={error} />,
        noEmptyComponent: false,
      })}
      data={rows}
      keyExtractor={keyExtractor}
      refreshing={isFetching && !isFetchingNextPage}
      onEndReached={nextPageFailed ? undefined : list.fetchNextPage}
      isFetchingNextPage={isFetchingNextPage}
      ListFooterComponent={
        nextPageFailed ? (
          <Box padding="m" gap="s">
            <Text variant="body_2" textAlign="center">
              Selanjutnya belum dimuat.
            </Text>
            <Button label="Coba Lagi" secondary onPress={list.fetchNextPage} />
          </Box>
        ) : undefined
      }
    />
  );
}

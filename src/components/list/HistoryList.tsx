import { Box } from "../../core/theme";
import { useFromToday } from "../../core/today";
import { formatDateTime } from "../../helpers/dates";
import { weekBefore } from "../../helpers/weeks";
import { type DateRange, SearchDate } from "../form/SearchDate";
import { PagedList, type PagedListProps } from "./PagedList";

interface HistoryListProps<Item> extends Omit<PagedListProps<Item>, "query"> {
  /** Gives the query for the list from one day to another. Both are written as "YYYY-MM-DD". */
  query: (from: string, to: string) => PagedListProps<Item>["query"];
}

/** The entries of a period. It is the last week until the user chooses another one. */
export function HistoryList<Item>({ query, ...list }: HistoryListProps<Item>) {
  const [range, setRange] = useFromToday<DateRange>(weekBefore);
  const day = (date?: Date) => formatDateTime(date, "YYYY-MM-DD");
  return (
    <>
      <Box padding="m">
        <SearchDate initialDate={range} onSearch={setRange} />
      </Box>
      <PagedList query={query(day(range.start), day(range.end))} {...list} />
    </>
  );
}

import { Box } from "../../core/theme";
import { useDay } from "../../core/today";
import { dayOf } from "../../helpers/dates";
import { SearchDate } from "../form/SearchDate";
import { PagedList, type PagedListProps } from "./PagedList";

interface DayHistoryProps<Item> extends Omit<PagedListProps<Item>, "query"> {
  /** Gives the query for the list of a day, which is written as "YYYY-MM-DD". */
  query: (day: string) => PagedListProps<Item>["query"];
}

/** The entries of one day. It is today until the user chooses another one. */
export function DayHistory<Item>({ query, ...list }: DayHistoryProps<Item>) {
  const [day, setDay] = useDay();
  return (
    <>
      <Box padding="m">
        <SearchDate
          variant="onlyStart"
          customDateFormat="dddd, DD MMMM YYYY"
          initialDate={{ start: day }}
          onSearch={({ start }) => setDay(start)}
          bordered
          removePlaceholder
        />
      </Box>
      <PagedList query={query(dayOf(day))} {...list} />
    </>
  );
}

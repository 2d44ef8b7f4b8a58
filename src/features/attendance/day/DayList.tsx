import { type ReactElement, useMemo } from "react";
import { WholeList } from "../../../components/list/WholeList";
import { Button } from "../../../components/look/Button";
import type { ServiceError } from "../../../core/reads";
import type { Entry } from "../records";
import { dayEntries } from "./entries";

/** The fields of a `useQuery` result that `DayList` needs. */
export interface EntryRead {
  data: Entry[] | undefined;
  isFetching: boolean;
  isFetched: boolean;
  error: ServiceError | null;
  refetch: () => unknown;
}

interface DayListProps {
  /**
   * Queries whose rows are shown as one list. If some have failed, the others' rows show above a button that tries
   * again.
   */
  reads: EntryRead[];
  day: Date;
  row: (entry: Entry) => ReactElement;
  emptyMessage?: string;
}

/** The lessons and activities of one day, out of several queries. */
export function DayList({ reads, day, row, emptyMessage = "Tidak ada kegiatan." }: DayListProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: computed again only for new data
  const entries = useMemo(
    () =>
      dayEntries(
        reads.map(({ data }) => data),
        day,
      ),
    [day, ...reads.map(({ data }) => data)],
  );
  const missing = reads.filter(({ data }) => !data);
  const failed = missing.filter(({ error }) => error);
  const retry = () => {
    for (const { refetch } of failed) refetch();
  };
  // No row shows before each query has answered or failed once: rows that came later would move the others just as the
  // user taps one.
  const waiting = missing.some(({ error, isFetched }) => !error && !isFetched);
  const read = {
    data: !waiting && (entries.length || !missing.length) ? entries : undefined,
    isFetching: reads.some(({ isFetching }) => isFetching),
    error: (!waiting && failed[0]?.error) || null,
    refetch: () => {
      for (const { refetch } of reads) refetch();
    },
  };
  return (
    <WholeList
      read={read}
      renderItem={({ item }) => row(item)}
      emptyMessage={emptyMessage}
      contentContainerStyle={{ padding: 16 }}
      ListFooterComponent={
        failed.length ? (
          <Button label="Coba Lagi" secondary onPress={retry} containerStyle={{ marginTop: "m" }} />
        ) : undefined
      }
    />
  );
}

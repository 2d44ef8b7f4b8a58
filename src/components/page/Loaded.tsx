import type { ReactNode } from "react";
import type { ServiceError } from "../../core/reads";
import { Box, Text } from "../../core/theme";
import { Spinner } from "../look/Spinner";
import { Boundary } from "./Boundary";
import { Failed } from "./Failed";

/** What `useQuery` or a similar hook returns. */
export interface Read<Data = unknown> {
  data: Data | undefined;
  error: ServiceError | null;
  refetch: () => unknown;
  isFetched?: boolean;
  isFetching?: boolean;
}

interface LoadedProps<Data> {
  read: Read<Data>;
  /** Shown if the service doesn't have the record, for a read with `optional`. By default the user can try again. */
  none?: NonNullable<Data>;
  /** Text below the spinner while the data loads. */
  waiting?: string;
  children: (data: NonNullable<Data>) => ReactNode;
}

/** Draws data once it has been read: before that a spinner or, after a failure, a button to try again. */
export function Loaded<Data>({ read, none, waiting, children }: LoadedProps<Data>) {
  const { error, refetch, isFetched, isFetching } = read;
  const data = read.data === null ? none : read.data;
  if (data !== undefined)
    return (
      <Boundary
        of={read.data}
        instead={(retry) => (
          <Failed
            text="Data ini tidak dapat ditampilkan."
            onRetry={() => {
              refetch();
              retry();
            }}
          />
        )}
      >
        {() => children(data)}
      </Boundary>
    );
  // There may be no error, but no data either: some services answer so if they don't have the record.
  if (error || read.data === null || (isFetched && !isFetching))
    return <Failed onRetry={refetch} error={error} text={error ? undefined : "Data tidak ditemukan."} />;
  return (
    <Box flex={1} justifyContent="center" alignItems="center" gap="m" padding="l" backgroundColor="white">
      <Spinner />
      {waiting && <Text variant="body_2">{waiting}</Text>}
    </Box>
  );
}

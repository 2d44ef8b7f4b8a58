import type { ReactNode } from "react";
import type { ServiceError } from "../../core/reads";
import { Box, Text } from "../../core/theme";
import { Spinner } from "../look/Spinner";
import { Boundary } from "./Boundary";
import { Failed } from "./Failed";

interface LoadedProps<Data> {
  /** What `useQuery` or one of its kin returned. */
  read: {
    data: Data | undefined;
    error: ServiceError | null;
    refetch: () => unknown;
    isFetched?: boolean;
    isFetching?: boolean;
  };
  /** Shows in place of an `optional` record that the service doesn't have. Without this there is another try. */
  none?: NonNullable<Data>;
  /** Said while it loads. */
  waiting?: string;
  children: (data: NonNullable<Data>) => ReactNode;
}

/** A page, or a section of one, that shows what was read; till then that it loads, or that it failed, with another try. */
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
  // A record that the service doesn't have is no fault of the network's, nor is an answer that leaves it out.
  if (error || read.data === null || (isFetched && !isFetching)) return <Failed onRetry={refetch} error={error} />;
  return (
    <Box flex={1} justifyContent="center" alignItems="center" gap="m" padding="l" backgroundColor="white">
      <Spinner />
      {waiting && <Text variant="body_2">{waiting}</Text>}
    </Box>
  );
}

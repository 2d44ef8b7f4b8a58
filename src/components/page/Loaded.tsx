import type { ReactNode } from "react";
import type { ServiceError } from "../../core/reads";
import { Box, Text } from "../../core/theme";
import { Spinner } from "../look/Spinner";
import { Failed } from "./Failed";

interface LoadedProps<Data> {
  /** What `useQuery` or one of its kin returned. */
  read: { data: Data | undefined; error: ServiceError | null; refetch: () => unknown };
  /** Said while it loads. */
  waiting?: string;
  children: (data: NonNullable<Data>) => ReactNode;
}

/** A page, or a section of one, that shows what was read; till then that it loads, or that it failed, with another try. */
export function Loaded<Data>({ read: { data, error, refetch }, waiting, children }: LoadedProps<Data>) {
  if (data !== undefined && data !== null) return children(data);
  // A record that the service doesn't have is no fault of the network's.
  if (error || data === null) return <Failed onRetry={refetch} error={error} />;
  return (
    <Box flex={1} justifyContent="center" alignItems="center" gap="m" padding="l" backgroundColor="white">
      <Spinner />
      {waiting && <Text variant="body_2">{waiting}</Text>}
    </Box>
  );
}

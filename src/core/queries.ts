import {
  keepPreviousData as previous,
  QueryClient,
  replaceEqualDeep,
  useInfiniteQuery as usePages,
  useQuery as useRead,
} from "@tanstack/react-query";
import { useEffect, useMemo, useRef } from "react";
import { useReachability } from "../device/network";
import type { PageData } from "./records";
import { addressOf, type Call, exchange } from "./request";
import { store, useAppSelector } from "./store";

/** Networks are watched by the hooks below; a write is never held back to be sent when nobody expects it any more. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: "always", refetchOnWindowFocus: false, refetchOnReconnect: false },
  },
});

/** Marks every cached read of these names as stale; those on screen load again. */
export const refresh = (...names: string[]): void => {
  for (const name of names) queryClient.invalidateQueries({ queryKey: [name] });
};

const userNow = () => store.getState().main.headers["X-User-ID"] ?? "";
let reader = userNow();

/** What the services told a user is forgotten when they leave. */
store.subscribe(() => {
  const former = reader;
  reader = userNow();
  if (former && former !== reader) queryClient.removeQueries({ predicate: ({ queryKey }) => queryKey[2] === former });
});

export class ServiceError extends Error {
  constructor(
    message: string,
    readonly status?: number,
  ) {
    super(message);
  }
}

/** A reply stands in a record of its own, so that each new one is noticed though its data may be equal. */
interface Reply<Data> {
  data: Data;
}

async function load<Data>(call: Call<Data>, showError: boolean): Promise<Reply<Data>> {
  const { envelope, httpStatus } = await exchange(call, showError);
  if (envelope.status === "success") return { data: envelope.data as Data };
  throw new ServiceError(envelope.error_message ?? "", httpStatus);
}

const shareData = (old: unknown, now: unknown) => ({
  data: replaceEqualDeep((old as Reply<unknown> | undefined)?.data, (now as Reply<unknown>).data),
});

function useKey(kind: "one" | "pages", call: Call, keys: unknown) {
  const user = useAppSelector(({ main }) => main.headers["X-User-ID"] ?? "");
  const located = useAppSelector(({ main }) => main.lat !== 0 || main.long !== 0);
  useAppSelector(({ api }) => api.mode); // the address follows it
  return [call.name, kind, user, located, `${addressOf(call)} ${JSON.stringify(call.body ?? null)}`, keys] as const;
}

/** Calls back once for each reply or failure that arrives while the screen is there. */
function useNews<News>(news: News, tell: ((news: NonNullable<News>) => void) | undefined) {
  const known = useRef(news);
  const latest = useRef(tell);
  latest.current = tell;
  useEffect(() => {
    if (news && news !== known.current) latest.current?.(news);
    known.current = news;
  }, [news]);
}

export interface QueryOptions<Data> {
  /** What else distinguishes entries of one name. */
  keys?: unknown;
  enabled?: boolean;
  /** Load only while somebody is signed in. */
  loginedOnly?: boolean;
  showError?: boolean;
  keepPreviousData?: boolean;
  /** How long, in milliseconds, the data counts as fresh, and how long it is kept once no screen shows it. */
  staleTime?: number;
  cacheTime?: number;
  onSuccess?: (data: Data) => void;
  onError?: (message: string, status?: number) => void;
}

/** A cached read. It loads only while the internet is known to be reachable, and keeps what it has when a reload fails. */
export function useQuery<Data>(options: Call<Data> & QueryOptions<Data>) {
  const { keys, enabled = true, loginedOnly, showError = true, onSuccess, onError } = options;
  const queryKey = useKey("one", options, keys);
  const reachable = useReachability() === true;
  const read = useRead({
    queryKey,
    queryFn: () => load(options, showError),
    enabled: enabled && reachable && (!loginedOnly || queryKey[2] !== ""),
    placeholderData: options.keepPreviousData ? previous : undefined,
    staleTime: options.staleTime,
    gcTime: options.cacheTime,
    structuralSharing: shareData,
  });
  useNews(read.isPlaceholderData ? undefined : read.data, ({ data }) => onSuccess?.(data));
  useNews(read.error as ServiceError | null, ({ message, status }) => onError?.(message, status));
  return {
    data: read.data?.data,
    /** The first load runs. */
    isLoading: read.isLoading,
    isFetching: read.isFetching,
    error: read.error as ServiceError | null,
    refetch: read.refetch,
  };
}

export interface PagesOptions<Row> {
  keys?: unknown;
  enabled?: boolean;
  pagination?: boolean;
  size?: number;
  showError?: boolean;
  keepPreviousData?: boolean;
  /** Called with all pages loaded so far. */
  onSuccess?: (pages: PageData<Row>[]) => void;
}

/** Some services nest the page one level deeper. */
type PageReply<Row> = PageData<Row> | { data: PageData<Row> };
const pageOf = <Row>({ data }: Reply<PageReply<Row>>): PageData<Row> | undefined =>
  data && "data" in data ? data.data : (data as PageData<Row> | undefined);

/** A list that grows page by page. */
export function useInfiniteQuery<Row>(options: Call<PageReply<Row>> & PagesOptions<Row>) {
  const { keys, enabled = true, pagination = true, size = 10, showError = true, onSuccess } = options;
  const list = usePages({
    queryKey: useKey("pages", options, [keys, pagination, size]),
    queryFn: ({ pageParam }) =>
      load({ ...options, params: { pagination, size, page: pageParam, ...options.params } }, showError),
    initialPageParam: 0,
    getNextPageParam: (last) => {
      const page = pageOf(last);
      return page && !(page.total_pages <= page.current_page + 1) ? page.current_page + 1 : undefined;
    },
    enabled,
    placeholderData: options.keepPreviousData ? previous : undefined,
  });
  const pages = useMemo(() => list.data?.pages.flatMap((reply) => pageOf(reply) ?? []), [list.data]);
  useNews(list.isPlaceholderData ? undefined : pages, (news) => onSuccess?.(news));
  const paginatedData = useMemo(() => pages?.flatMap(({ items }) => items ?? []) ?? [], [pages]);
  return {
    paginatedData,
    isLoading: list.isLoading,
    isFetching: list.isFetching,
    isFetchingNextPage: list.isFetchingNextPage,
    hasNextPage: list.hasNextPage,
    nextPageFailed: list.isFetchNextPageError,
    /** Does nothing when no page is left or one is on its way. */
    fetchNextPage: () => void (list.hasNextPage && !list.isFetching && list.fetchNextPage()),
    refetch: list.refetch,
    error: list.error as ServiceError | null,
  };
}

interface ShortOptions<Data> extends Pick<QueryOptions<Data>, "keys" | "enabled" | "showError" | "onSuccess"> {
  /** Called with the data or, after a failure, with the message. */
  callback?: (dataOrMessage: Data | string) => void;
}

/** `useQuery` for screens that take the outcome as one value. */
function useShort<Data>(call: Call<Data>, { callback, onSuccess, ...options }: ShortOptions<Data>) {
  const read = useQuery<Data>({
    ...call,
    ...options,
    onSuccess: (data) => {
      onSuccess?.(data);
      callback?.(data);
    },
    onError: (message) => message && callback?.(message),
  });
  return { ...read, error_message: read.error?.message };
}

/** Says nothing of a failure unless asked to, and counts a reload as loading. */
export function useQueryGet<Data>(call: Call<Data>, options: ShortOptions<Data> = {}) {
  const { isFetching, data, error_message } = useShort({ ...call, method: "get" }, { showError: false, ...options });
  return { isLoading: isFetching, data, error_message };
}

export function useQueryPost<Data>(call: Call<Data>, options: ShortOptions<Data> = {}) {
  const { isLoading, data, error_message } = useShort({ ...call, method: "post" }, options);
  return { isLoading, data, error_message };
}

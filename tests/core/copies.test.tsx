import NetInfo from "@react-native-community/netinfo";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { Shell } from "../../src/app/Shell";
import { queryClient, useInfiniteQuery, useList } from "../../src/core/queries";
import { persistor } from "../../src/core/store";
import { storage } from "../../src/device/storage";

let reply: (address: string) => unknown;
let reachable = true;

beforeEach(async () => {
  await persistor.ready;
  queryClient.clear();
  await storage.clear();
  reachable = true;
  jest.spyOn(NetInfo, "addEventListener").mockImplementation((listener) => {
    listener({ isInternetReachable: reachable } as never);
    return () => {};
  });
  jest.spyOn(global, "fetch").mockImplementation(async (address) => {
    if (!reachable) throw new TypeError("Network request failed");
    return new Response(JSON.stringify({ status: "success", data: reply(String(address)) }));
  });
});
afterEach(() => {
  queryClient.clear();
  jest.restoreAllMocks();
});

const show = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: Shell });
/** Closes the screen and empties the cache, as if the application had been closed. */
const restart = (shown: { unmount: () => void }) => {
  shown.unmount();
  queryClient.clear();
};

const dhikr = (institution = "vanora") => ({
  name: "dhikr",
  url: "https://islam.example/dhikr",
  showError: false,
  kept: { key: "dhikr-list", about: institution },
});

test("a copy shows without a connection and after an unreadable reply, but not for another institution", async () => {
  reply = () => [{ title: "Pagi" }];
  let list = show(() => useList(dhikr()));
  await waitFor(() => expect(list.result.current.data).toEqual([{ title: "Pagi" }]));

  restart(list);
  reply = () => "oops";
  list = show(() => useList(dhikr()));
  await waitFor(() => expect(list.result.current.error).toBeTruthy());
  expect(list.result.current.data).toEqual([{ title: "Pagi" }]);

  restart(list);
  reachable = false;
  list = show(() => useList(dhikr()));
  await waitFor(() => expect(list.result.current).toMatchObject({ data: [{ title: "Pagi" }] }));
  restart(list);
  list = show(() => useList(dhikr("other")));
  await waitFor(() => expect(list.result.current).toMatchObject({ data: undefined, error: expect.any(Error) }));
});

test("a list that its service doesn't find is empty, but an existing copy stays", async () => {
  const answer = jest.mocked(fetch).getMockImplementation();
  const isNotFound = async () => Response.json({ status: "error", error_message: "Data tidak ditemukan." });
  jest.mocked(fetch).mockImplementation(isNotFound);
  let list = show(() => useList(dhikr()));
  await waitFor(() => expect(list.result.current).toMatchObject({ data: [], error: null }));

  restart(list);
  jest.mocked(fetch).mockImplementation(answer);
  reply = () => [{ title: "Pagi" }];
  list = show(() => useList(dhikr()));
  await waitFor(() => expect(list.result.current.data).toEqual([{ title: "Pagi" }]));
  jest.mocked(fetch).mockImplementation(isNotFound);
  for (let start = 0; start < 2; start++) {
    restart(list);
    list = show(() => useList(dhikr()));
    await waitFor(() => expect(list.result.current).toMatchObject({ isFetched: true, isFetching: false }));
    expect(list.result.current).toMatchObject({ data: [{ title: "Pagi" }], error: null });
  }
});

const verses = (length: number) => ({
  name: "verses",
  url: "https://islam.example/verses",
  size: 2,
  length,
  showError: false,
  kept: (page: number) => ({ key: `surah-1-${page}` }),
});
const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ verse_number: from + index }));
const pageOf = (address: string) => Number(new URL(address).searchParams.get("page"));

test("pages that were read show without a connection, and a missing page leaves the list incomplete", async () => {
  reply = (address) => ({ items: numbers(pageOf(address) * 2 + 1, pageOf(address) * 2 + 2), total_pages: 1 });
  let list = show(() => useInfiniteQuery(verses(5)));
  await waitFor(() => expect(list.result.current.paginatedData).toHaveLength(2));
  await act(async () => list.result.current.fetchNextPage());
  await waitFor(() => expect(list.result.current.paginatedData).toHaveLength(4));

  restart(list);
  reachable = false;
  list = show(() => useInfiniteQuery(verses(5)));
  await waitFor(() => expect(list.result.current.paginatedData).toHaveLength(2));
  await act(async () => list.result.current.fetchNextPage());
  await waitFor(() => expect(list.result.current.paginatedData).toEqual(numbers(1, 4)));
  await act(async () => list.result.current.fetchNextPage());
  await waitFor(() => expect(list.result.current).toMatchObject({ nextPageFailed: true, hasNextPage: true }));

  // An empty page doesn't end the list, which is known to have five rows.
  reachable = true;
  reply = () => ({ items: [] });
  await act(async () => list.result.current.fetchNextPage());
  await waitFor(() => expect(list.result.current.isFetching).toBe(false));
  expect(list.result.current).toMatchObject({ nextPageFailed: true, hasNextPage: true });
  reply = () => ({ items: numbers(5, 5) });
  await act(async () => list.result.current.fetchNextPage());
  await waitFor(() => expect(list.result.current).toMatchObject({ nextPageFailed: false, hasNextPage: false }));
});

test("a new reply replaces the copy on the screen", async () => {
  reply = () => ({ items: [{ verse_number: 1, arabic: "old" }] });
  const first = show(() => useInfiniteQuery(verses(1)));
  await waitFor(() => expect(first.result.current.paginatedData).toHaveLength(1));
  restart(first);
  reply = () => ({ items: [{ verse_number: 1, arabic: "new" }] });
  const list = show(() => useInfiniteQuery(verses(1)));
  await waitFor(() => expect(list.result.current.paginatedData).toEqual([{ verse_number: 1, arabic: "new" }]));
});

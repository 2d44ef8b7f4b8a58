import { act, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { useInfiniteQuery, useList } from "../../src/core/queries";
import { Text } from "../../src/core/theme";
import { useDay } from "../../src/core/today";
import { dayOf, formatDateTime } from "../../src/helpers/dates";
import { renderScreen } from "../render";

let comeBack: () => void;
let setReachable: (isInternetReachable: boolean) => void;
const sleeping: { fails: boolean; asked: string[] } = { fails: false, asked: [] };

beforeEach(() => {
  jest.useFakeTimers({ now: new Date("2026-12-23T23:50:00+07:00"), doNotFake: ["queueMicrotask"] });
  const backs: ((state: "active") => void)[] = [];
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, tell) => {
    backs.push(tell);
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  comeBack = () => {
    for (const tell of backs) tell("active");
  };
  const told: ((state: object) => void)[] = [];
  const network = jest.requireMock("@react-native-community/netinfo").default;
  jest.spyOn(network, "addEventListener").mockImplementation((tell) => {
    told.push(tell as (state: object) => void);
    (tell as (state: object) => void)({ isInternetReachable: true });
    return () => {};
  });
  setReachable = (isInternetReachable) => {
    for (const tell of told) tell({ isInternetReachable });
  };
  Object.assign(sleeping, { fails: false, asked: [] });
  jest.spyOn(global, "fetch").mockImplementation(async (address) => {
    const name = new URL(String(address)).pathname.slice(1);
    sleeping.asked.push(name);
    if (sleeping.fails) throw new TypeError("Network request failed");
    return Response.json({ status: "success", data: [{ id: sleeping.asked.length }] });
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function Page() {
  const [day] = useDay();
  const url = (name: string) => ({ name, url: `https://academics.example/${name}`, showError: false });
  const list = useList<{ id: number }>(url("list"));
  const pages = useInfiniteQuery<{ id: number }>({ ...url("pages"), pagination: false });
  useList({ ...url("exam"), staleTime: Number.POSITIVE_INFINITY });
  // A read that has the day in its name: it loads once a day, and never again for the day before.
  useList(url(dayOf(day)));
  return <Text>{`${dayOf(day)} ${list.data?.length} ${pages.paginatedData.length}`}</Text>;
}
const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));

/** Gives the names of the reads that were sent to the service because of a change. */
async function read(change: () => unknown) {
  sleeping.asked = [];
  await act(async () => void (await change()));
  await pass(0);
  return sleeping.asked.sort();
}

test("a page that stays open shows the new day's data after midnight", async () => {
  renderScreen(<Page />);
  await pass(1);
  screen.getByText("2026-12-23 1 1");
  expect(await read(() => pass(10))).toEqual(["2026-12-24", "list", "pages"]);
  screen.getByText("2026-12-24 1 1");
});

const Time = () => <Text>{formatDateTime(useDay()[0], "HH:mm")}</Text>;

test("a page's day has the time at which the page was opened", async () => {
  renderScreen(<Page />);
  await pass(5);
  renderScreen(<Time />);
  screen.getByText("23:55");
});

test("after ten minutes away everything but a running exam is read anew", async () => {
  renderScreen(<Page />);
  await pass(0);
  expect(await read(comeBack)).toEqual([]);
  jest.setSystemTime(Date.now() + 11 * 60_000);
  expect(await read(comeBack)).toEqual(["2026-12-24", "list", "pages"]);
});

test("failed reads load again when the connection is back", async () => {
  sleeping.fails = true;
  renderScreen(<Page />);
  await pass(0);
  screen.getByText("2026-12-23 undefined 0");
  act(() => setReachable(false));
  sleeping.fails = false;
  expect(await read(() => setReachable(true))).toEqual(["2026-12-23", "exam", "list", "pages"]);
  screen.getByText("2026-12-23 1 1");
});

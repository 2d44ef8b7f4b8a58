import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { queryClient } from "../../src/core/queries";
import { setLatLong } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { readPosition } from "../../src/device/position";
import { storage } from "../../src/device/storage";
import { islamiRoutes } from "../../src/features/islami/routes";
import { itIs } from "../clock";
import { press, showScreen } from "../showScreen";

jest.mock("../../src/device/position", () => ({ readPosition: jest.fn() }));
jest.mock("../../src/device/permissions", () => ({ checkPermission: async () => "granted" }));

const position = jest.mocked(readPosition);
const semarang = { latitude: -7.05, longitude: 110.39, mocked: false };
const surabaya = { latitude: -7.3, longitude: 112.74, mocked: false };
const kendal = { latitude: -6.96, longitude: 110.25, mocked: false };

const { fetch } = global;
const requests = jest.spyOn(global, "fetch");
/** The months whose prayer times the application has asked for. */
const asked = () =>
  requests.mock.calls.flatMap(([url]) => /calender\?year=(.*)&month=(.*)/.exec(String(url))?.slice(1).join("-") ?? []);

beforeEach(() => {
  itIs("2026-12-31T12:00");
  position.mockResolvedValue(semarang);
  requests.mockClear();
});
afterEach(async () => {
  await storage.clear();
  act(() => void store.dispatch(setLatLong({ lat: 0, long: 0 })));
});

const open = () => showScreen({ PrayTime: islamiRoutes.PrayTime });
const turn = async (way: "berikutnya" | "sebelumnya") => fireEvent.press(await screen.findByLabelText(`Hari ${way}`));

test("without a position no prayer times are requested, and the page says why", async () => {
  position.mockRejectedValue({ code: 2 });
  open();
  await screen.findByText("Tidak dapat mendapatkan lokasi, Pastikan GPS Anda sudah aktif.");
  expect(screen.queryByText("Maghrib")).not.toBeOnTheScreen();
  expect(asked()).toEqual([]);
  position.mockResolvedValue(semarang);
  await press("Coba Lagi");
  await screen.findByText("17:54");
});

test("a month's prayer times are requested once the user turns to one of its days, also in the next year", async () => {
  open();
  await screen.findByText("17:54");
  await turn("sebelumnya");
  await screen.findByText("30 Desember 2026");
  expect(asked()).toEqual(["2026-12"]);
  await turn("berikutnya");
  await turn("berikutnya");
  await screen.findByText("1 Januari 2027");
  await screen.findByText("17:54");
  expect(asked()).toEqual(["2026-12", "2027-1"]);
});

test("at midnight today's page turns to the new day, and another day's page stays", async () => {
  itIs("2026-12-31T23:59:59");
  open();
  await screen.findByText("31 Desember 2026");
  await screen.findByText("1 Januari 2027");
  await turn("sebelumnya");
  jest.setSystemTime(new Date(2027, 0, 2));
  await waitFor(() => expect(screen.getByText(/^0 : 0 : \d$/)).toBeOnTheScreen());
  expect(screen.getByText("31 Desember 2026")).toBeOnTheScreen();
});

test("a reply without days doesn't replace the prayer times that the phone has kept", async () => {
  open();
  await screen.findByText("17:54");
  screen.unmount();
  queryClient.clear();
  requests.mockImplementation((address, init) =>
    String(address).includes("calender?")
      ? Promise.resolve(Response.json({ status: "success", data: [] }))
      : fetch(address, init),
  );
  open();
  await screen.findByText("17:54");
  await waitFor(() => expect(asked()).toHaveLength(2));
  screen.getByText("17:54");
  requests.mockImplementation(fetch);
});

test("the header shows dashes when the prayer times didn't load", async () => {
  next("GET", "calender/current", "break");
  const { islamipage } = islamiRoutes;
  showScreen({ islamipage });
  await waitFor(() => expect(screen.getAllByText("-")).toHaveLength(4));
});

test("after midnight the header shows the new day's date and prayer times", async () => {
  itIs("2026-12-31T23:59:59");
  const { islamipage } = islamiRoutes;
  showScreen({ islamipage });
  const days = () => requests.mock.calls.filter(([url]) => String(url).endsWith("calender/current")).length;
  await screen.findByText("04:20");
  await screen.findByText("Jumat, 01-01-2027");
  await waitFor(() => expect(days()).toBe(2));
});

test.each([
  ["in the same town sees the times that the phone has kept", kendal, "17:54"],
  ["in another town can try again", surabaya, "Coba Lagi"],
])("while the service fails, a user %s", async (_, now, shown) => {
  open();
  await screen.findByText("17:54");
  screen.unmount();
  position.mockResolvedValue(now);
  queryClient.clear();
  // Two requests fail: for the place where the phone was last seen, and for the place where it is now.
  for (const _ of [semarang, now]) next("GET", "calender", "break");
  open();
  await waitFor(() => expect(store.getState().main.long).toBe(now.longitude));
  await screen.findByText(shown);
});

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Changelog } from "../../src/app/Changelog";
import { setUser } from "../../src/core/slices/main";
import { persistor, store } from "../../src/core/store";
import { ASYNC_STORAGE_KEY } from "../../src/core/version";
import { storage } from "../../src/device/storage";
import { renderScreen } from "../render";

jest.mock("../../src/device/info", () => {
  const info = jest.requireActual("../../src/device/info");
  return { ...info, device: { ...info.device, version: "3.6.0" } };
});

/** Lets time pass in short steps, since the screen is drawn anew only after each step. */
async function pause(time = 400) {
  for (let passed = 0; passed < time; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
}
const heading = () => screen.queryByText("Apa yang baru ?");
const isSignedIn = () => !!store.getState().main.user;

beforeEach(async () => {
  await persistor.ready;
  jest.useFakeTimers();
  await storage.clear();
  store.dispatch(setUser({ id: 7, name: "Siti", phone: "62812", session: "token" }));
});

test.each([
  ["a fresh installation", "", "3.6.0.0"],
  ["the same version", "3.6.0.0", "3.6.0.0"],
  ["a downgrade", "3.7.0.0", "3.7.0.0"],
])("%s has no news", async (_, stored, kept) => {
  if (stored) await storage.setItem(ASYNC_STORAGE_KEY, stored);
  renderScreen(<Changelog loading={false} />);
  await pause();
  expect(heading()).toBeNull();
  expect(isSignedIn()).toBe(true);
  expect(await storage.getItem(ASYNC_STORAGE_KEY)).toBe(kept);
});

test.each([
  ["an update", "3.5.0.0", true],
  ["an update from below 3.5, which ends the sign-in,", "3.4.2.5", false],
])("%s shows its news once", async (_, stored, staysSignedIn) => {
  await storage.setItem(ASYNC_STORAGE_KEY, stored);
  const { unmount } = renderScreen(<Changelog loading={false} />);
  await waitFor(() => expect(heading()).toBeTruthy());
  expect(isSignedIn()).toBe(staysSignedIn);

  fireEvent.press(screen.getByText("Selesai"));
  await pause(1300);
  expect(heading()).toBeNull();
  const reason = "Untuk keamanan update pada versi 3.6.0.0 mengharuskan anda untuk login kembali";
  expect(!!screen.queryByText(reason)).toBe(!staysSignedIn);

  unmount();
  renderScreen(<Changelog loading={false} />);
  await pause();
  expect(heading()).toBeNull();
});

test("no update is decided on while the splash screen shows", async () => {
  await storage.setItem(ASYNC_STORAGE_KEY, "3.4.0.0");
  renderScreen(<Changelog loading />);
  await pause();
  expect(isSignedIn()).toBe(true);
  expect(heading()).toBeNull();
});

import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { banners } from "../../backend/data/media";
import { next } from "../../backend/faults";
import { stackOf } from "../../src/components/base/routes";
import { hideFloatingToast } from "../../src/core/messages";
import { queryClient } from "../../src/core/queries";
import type { User } from "../../src/core/records";
import { clearUser, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { device } from "../../src/device/info";
import { homeRoutes } from "../../src/features/home";
import { renderScreen } from "../render";

const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);
const others = Object.fromEntries(
  ["login", "kyc", "wallet", "ppdb", "donation"].map((name) => [name, { screen: Opened }]),
);
const Home = stackOf({ ...homeRoutes, ...others });

beforeAll(() => {
  device.platform = "android";
});

const showHome = (user?: Partial<User>) => {
  if (user) store.dispatch(setUser({ id: 1, name: "Siti", phone: "0812", ...user }));
  renderScreen(<Home />);
};
afterEach(() => {
  hideFloatingToast();
  store.dispatch(clearUser());
  queryClient.clear();
});

const verified = { account_kyc: "approved", eva: "7001", eva_balance: "1250000.75" } as const;
const waiting = { account_kyc: "waiting" } as const;

it.each([
  ["a visitor", undefined, "Masuk", "login {}"],
  ["a verified user", verified, "Rp 1.250.000", "wallet {}"],
  ["a verified user", verified, "Setor", 'wallet {"screen":"Sumber Dana","params":{"account_no":"7001"}}'],
  ["a verified user", verified, "Transfer", 'wallet {"screen":"Pilih Tujuan"}'],
  ["an unverified user", waiting, "Verifikasi Diri", "wallet {}"],
  ["an unverified user", waiting, "Setor", "kyc {}"],
  ["an unverified user", waiting, "Transfer", "kyc {}"],
  ["a visitor", undefined, "Daftar Peserta Didik Baru", 'ppdb {"screen":"home"}'],
  ["a visitor", undefined, "ZISWAF", 'donation {"screen":"home"}'],
  ["a verified user", verified, "RUVIA", 'donation {"screen":"wali_asuh"}'],
])("leads %s (%p) from %s on to %s", async (_, user, button, opened) => {
  showHome(user);
  fireEvent.press(await screen.findByText(button));
  await screen.findByText(opened);
});

it("asks a visitor to sign in for the foster-guardian programme", async () => {
  showHome();
  fireEvent.press(await screen.findByText("RUVIA"));
  await screen.findByText("Silahkan Masuk/Daftar Terlebih Dahulu.");
});

it("opens a banner as an article", async () => {
  showHome();
  fireEvent.press(await screen.findByRole("button", { name: banners[0]?.name }));
  expect(await screen.findByRole("header", { name: banners[0]?.name })).toBeOnTheScreen();
});

it("shows no heading without banners, and the rest of the screen", async () => {
  next("GET", "banner/list", "break");
  showHome();
  await screen.findByText("Masuk");
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText("Program")).not.toBeOnTheScreen();
});

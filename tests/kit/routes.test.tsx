import NetInfo from "@react-native-community/netinfo";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { stackOf } from "../../src/components/page/routes";
import { Text } from "../../src/core/theme";
import { renderScreen } from "../render";

let broken = true;
const Fragile = () => {
  if (broken) throw new Error("A field was missing");
  return <Text>Isi</Text>;
};

test("a screen that fails to draw offers another try, and the others go on", async () => {
  jest.spyOn(console, "error").mockReturnValue();
  const Stack = stackOf({ fragile: { screen: Fragile, title: "Rapuh" } });
  renderScreen(<Stack />);
  expect(await screen.findByText("Halaman ini mengalami gangguan.")).toBeVisible();
  broken = false;
  fireEvent.press(screen.getByText("Coba Lagi"));
  expect(await screen.findByText("Isi")).toBeVisible();
});

test("a route that isn't built yet says so under its own name", async () => {
  const Stack = stackOf({ ppdb: { title: "Daftar Peserta Didik Baru" } });
  renderScreen(<Stack />);
  expect(await screen.findByText("Fitur ini sedang dalam pengembangan.")).toBeVisible();
});

test("a screen whose code couldn't be fetched opens by itself once the internet is back", async () => {
  let tell = (_: object) => {};
  jest.spyOn(NetInfo, "addEventListener").mockImplementation((follower) => {
    tell = follower as typeof tell;
    return () => {};
  });
  let online = false;
  const load = async () => {
    if (!online) throw new TypeError("Failed to fetch dynamically imported module");
    return { default: () => <Text>Isi</Text> };
  };
  const Stack = stackOf({ mutation: { load, title: "Mutasi" } });
  renderScreen(<Stack />);
  act(() => tell({ isInternetReachable: false }));
  expect(await screen.findByText(/^Halaman tidak dapat dimuat/)).toBeVisible();
  online = true;
  act(() => tell({ isInternetReachable: true }));
  expect(await screen.findByText("Isi")).toBeVisible();
});

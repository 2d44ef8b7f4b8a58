import { fireEvent, screen } from "@testing-library/react-native";
import { stackOf } from "../../src/components/page/routes";
import { Text } from "../../src/core/theme";
import { renderScreen } from "../render";

let broken = true;
const Fragile = () => {
  if (broken) throw new Error("A field was missing");
  return <Text>Isi</Text>;
};

test("a screen that breaks takes only itself down, and can be tried again", async () => {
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

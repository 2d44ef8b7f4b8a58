import { screen } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { memberWithPocket } from "../../backend/services/cooperative";
import { cooperativeRoutes } from "../../src/features/cooperative/routes";
import { press, showScreen } from "../showScreen";

test("a member sees what they have, and another try where it didn't load", async () => {
  memberWithPocket();
  next("GET", "member/profile", "break");
  showScreen(cooperativeRoutes, "0812 0000 0201");
  await press("Coba Lagi");
  await screen.findByText("12.34.5678");
  await screen.findByText("Umroh");
  // Of the pocket, and of the mandatory saving.
  expect(screen.getAllByText("Rp 50.000")).toHaveLength(2);
});

test.each([
  ["statistics", "Menunggu Tutup Buku", "Rp 10.000.000"],
  ["settings", "Total Rp 0", "Total Rp 150.000"],
  ["news", "Berita", "Koperasi pesantren membuka gerai kedua"],
  ["2/investment", "Minimarket", "5.000.000 ( 12.5% )"],
])("what didn't load of %s is no empty list, and can be had with another try", async (path, wrong, right) => {
  next("GET", path, "break");
  showScreen(cooperativeRoutes, "0812 0000 0202");
  await screen.findByText("Coba Lagi");
  expect(screen.queryByText(wrong)).not.toBeOnTheScreen();
  await press("Coba Lagi");
  await screen.findByText(right);
});

test("a share stands with its own investment, also when there is none in the one before", async () => {
  showScreen(cooperativeRoutes, "0812 0000 0202");
  await screen.findByText("5.000.000 ( 12.5% )");
  const shown = screen.getAllByText(/^(Minimarket|Pertanian|Buka|5\.000\.000.*)$/).map(({ props }) => props.children);
  expect(shown).toEqual(["Minimarket", "Buka", "Pertanian", "5.000.000 ( 12.5% )"]);
});

import { screen, waitFor } from "@testing-library/react-native";
import { Button } from "../../src/components/look/Button";
import type { Routes } from "../../src/components/page/routes";
import { type Color, inks } from "../../src/core/theme";
import { islamiRoutes } from "../../src/features/islami/routes";
import { loketRoutes } from "../../src/features/loket/routes";
import { newsRoutes } from "../../src/features/reading/routes";
import { holdBack } from "../holdBack";
import { renderScreen } from "../render";
import { showScreen } from "../showScreen";

const siti = "0812 0000 0201";
afterEach(() => jest.restoreAllMocks());

test.each<[string, Routes, Color]>([
  ["PanduanIbadah", islamiRoutes, "primary"],
  ["news_list", newsRoutes, "green"],
  ["loketpage", loketRoutes, "green"],
  ["Pulsa HP", loketRoutes, "green"],
])("the open tab of %s has a line in its colour", async (name, routes, color) => {
  showScreen({ [name]: routes[name] } as Routes, siti);
  expect(await screen.findByRole("tab", { selected: true })).toHaveStyle({ borderBottomColor: inks[color] });
});

test.each([
  ["Transaksi Loket", {}],
  ["Detail Transaksi Loket", { trx_code: "PLS1" }],
  ["Pulsa HP", { phone: "081200000201" }],
])("%s shows the counter's green while it loads", async (name, initialParams) => {
  holdBack(() => true);
  showScreen({ [name]: { ...loketRoutes[name as keyof typeof loketRoutes], initialParams } }, siti);
  await waitFor(() => expect(screen.getByLabelText("Memuat")).toHaveProp("color", inks.green));
});

test("a secondary button has the institution's secondary colour, unless it warns", () => {
  renderScreen(
    <>
      <Button label="Kembali" secondary />
      <Button label="Hapus" secondary textColor="danger" />
    </>,
  );
  expect(screen.getByText("Kembali")).toHaveStyle({ color: inks.secondary });
  expect(screen.getByText("Hapus")).toHaveStyle({ color: inks.danger });
});

import { fireEvent, screen } from "@testing-library/react-native";
import MainTab from "../../src/app/MainTab";
import { renderScreen } from "../render";
import { signIn } from "../showScreen";

jest.mock("../../src/settings/app", () => ({
  ...jest.requireActual("../../src/settings/app"),
  TABS: ["home", "islami", "loket", "market", "profile"],
}));

test("an institution with a shop has a fifth tab, and the bar only under the shop's first screen", async () => {
  signIn("0812 0000 0201");
  renderScreen(<MainTab />);
  expect(screen.getAllByRole("tab")).toHaveLength(5);
  fireEvent.press(screen.getByRole("tab", { name: "Belanja" }));
  fireEvent.press(await screen.findByLabelText("Favorit"));
  await screen.findAllByText("Beli Sekarang");
  expect(screen.queryAllByRole("tab")).toHaveLength(0);
  fireEvent.press(screen.getByLabelText("Kembali"));
  expect(await screen.findAllByRole("tab")).toHaveLength(5);
});

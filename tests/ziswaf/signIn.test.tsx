import { screen, waitFor } from "@testing-library/react-native";
import { PASSWORD } from "../../backend/data/accounts";
import MainTab from "../../src/app/MainTab";
import { press, showScreen, type } from "../showScreen";

test("who signs in on the charity's first page goes on to the application's", async () => {
  // The navigation warns that this stack and a screen in it are both called "donation".
  jest.spyOn(console, "warn").mockImplementationOnce(() => {});
  showScreen({ main: { screen: MainTab, header: false } });
  await press("ZISWAF");
  await press("Masuk untuk Berzakat");
  await type("Nomor HP", "0812 0000 0201");
  await type("Password", PASSWORD);
  await press("Masuk");
  await waitFor(() => expect(screen.queryByText("Zakat Sekarang")).toBeNull());
  await screen.findByText("ZISWAF");
});

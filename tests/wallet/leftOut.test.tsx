import { act, fireEvent, screen } from "@testing-library/react-native";
import MainTab from "../../src/app/MainTab";
import { goBack, navigate, navigationRef } from "../../src/core/navigation";
import { showPicture } from "../../src/features/islami/attachments";
import { offerTopUp } from "../../src/features/wallet/pin/leads";
import { press, showScreen } from "../showScreen";

jest.mock("../../src/settings/app", () => ({
  ...jest.requireActual("../../src/settings/app"),
  TABS: ["home", "profile"],
}));

const current = () => navigationRef.getCurrentRoute()?.name;
const back = () => {
  const name = current();
  act(goBack);
  return name;
};

test("what opens in a tab that the institution has left out leads back to where it was opened", async () => {
  showScreen({ main: { screen: MainTab, header: false } }, "0812 0000 0201");
  expect(await screen.findAllByRole("tab")).toHaveLength(2);
  for (let times = 0; times < 2; times++) {
    offerTopUp();
    fireEvent.press(await screen.findByText("Isi Saldo"));
    expect([back(), back(), current()]).toEqual(["Sumber Dana", "home", "homepage"]);
    act(() => navigate("wallet", { screen: "Pilih Tujuan" }));
    await press("E-Wallet");
    await press("GoPay");
    // The screen needs a back button, since iPhones have none.
    await screen.findByLabelText("Kembali");
    expect([back(), back(), current()]).toEqual(["E-Wallet", "Pilih Tujuan", "homepage"]);
    act(() => showPicture("/assets/a.png"));
    expect([back(), current()]).toEqual(["image_detail", "homepage"]);
  }
});

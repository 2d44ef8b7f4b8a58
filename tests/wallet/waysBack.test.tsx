import { act, fireEvent, screen } from "@testing-library/react-native";
import { backend } from "../../backend/app";
import MainTab from "../../src/app/MainTab";
import { stackOf } from "../../src/components/page/routes";
import { goBack, navigate, navigationRef } from "../../src/core/navigation";
import { setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { offerTopUp } from "../../src/features/wallet/pin/leads";
import { onUnknownPayment } from "../../src/features/wallet/pin/pay";
import { renderScreen } from "../render";
import { press } from "../showScreen";

const topUp = async () => {
  offerTopUp();
  fireEvent.press(await screen.findByText("Isi Saldo"));
};
const toWallet = async () => {
  act(() => navigate("wallet", { screen: "Pilih Tujuan" }));
  await press("E-Wallet");
  await press("GoPay");
};

// Without its first page below the opened one, a tab would show nothing but the opened page from then on.
test.each([
  ["the ways to add money", topUp, ["Sumber Dana", "home", "loketpage"]],
  ["an e-wallet", toWallet, ["E-Wallet", "loketpage"]],
  ["the history", async () => act(onUnknownPayment), ["mutation", "home", "homepage"]],
])("under %s lie the first pages of wallet and tab", async (_, open, names) => {
  store.dispatch(setUser(backend.signIn("0812 0000 0201")));
  const App = stackOf({ main: { screen: MainTab, header: false } });
  renderScreen(<App />);
  await screen.findAllByText("Beranda");
  await open();
  const passed = names.map(() => {
    const name = navigationRef.getCurrentRoute()?.name;
    act(goBack);
    return name;
  });
  expect(passed).toEqual(names);
});

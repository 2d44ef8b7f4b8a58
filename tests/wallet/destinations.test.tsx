import { act, fireEvent, screen } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { press } from "../showScreen";
import { showWallet } from "./showWallet";

const siti = "0812 0000 0201";
const show = (changes = {}) => showWallet(siti, "Pilih Tujuan", { changes, stubs: ["Tarik Tabungan"] });

it("opens one kind at a time, and hands the chosen place to the transfer", async () => {
  show();
  await press("Transfer Bank");
  await screen.findByText("Bank BCA");
  await press("Transfer Sesama Pesantren");
  await screen.findByText("Pengguna Dunavi");
  expect(screen.getAllByRole("button", { expanded: true })).toHaveLength(1);

  await press("Pengguna Dunavi");
  await screen.findByText(/^Tarik Tabungan .*"value":"zamrudin","type":"eva"},"title":"Transfer Sesama Pesantren"}$/);
});

it("tops a wallet up under its provider's code, and leaves out one whose code is unknown", async () => {
  show();
  await press("E-Wallet");
  await screen.findByText("GoPay");
  expect(screen.queryByText("Kantongku")).not.toBeOnTheScreen();
  await press("GoPay");
  await screen.findByText(/^main .*"loket".*"E-Wallet".*"code":"GPC"/);
});

it("offers another try when the list didn't load", async () => {
  next("GET", "transfer/list", "break");
  show();
  fireEvent.press(await screen.findByRole("button", { name: "Coba Lagi" }));
  await screen.findByText("Transfer Bank");
});

it("sends somebody back as soon as their outgoing money is blocked", async () => {
  const user = show();
  await screen.findByText("Transfer Bank");
  act(() => void store.dispatch(setUser({ ...user, moneyout_blocked: "1" })));
  await screen.findByText(/^Akun anda sedang dalam pengawasan/);
});

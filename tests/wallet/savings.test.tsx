import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { backend } from "../../backend/app";
import { PIN } from "../../backend/data/accounts";
import { next } from "../../backend/faults";
import MainTab from "../../src/app/MainTab";
import { navigate } from "../../src/core/navigation";
import { refresh } from "../../src/core/queries";
import { COLUMN_WIDTH } from "../../src/core/screen";
import { setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { pay } from "../../src/features/wallet";
import { cardsOf } from "../../src/features/wallet/savings/cards";
import { payZakat } from "../../src/features/ziswaf/requests";
import { toBase64 } from "../../src/helpers/base64";
import { IN_DOUBT } from "../../src/helpers/money";
import { renderScreen } from "../render";
import { press } from "../showScreen";
import { showWallet } from "./showWallet";

const siti = "0812 0000 0201";
const stubs = ["Sumber Dana", "Pilih Tujuan", "payment", "mutation"] as const;
const show = (phone = siti, changes = {}) => showWallet(phone, "home", { changes, stubs: [...stubs] });

it("joins enabled products and accounts by their place", () => {
  const product = (code: string, enabled = true) => ({ code, enabled });
  const account = (no_savings: string) => ({ no_savings, balance_savings: 0 });
  const cards = cardsOf(
    [product("eva"), product("giropos", false), product("bpd"), product("syariah")],
    [account("1"), account("2")],
  );
  expect(cards.map(({ code, account }) => [code, account?.no_savings])).toEqual([
    ["eva", "1"],
    ["bpd", "2"],
    ["syariah", undefined],
  ]);
});

it("shows balance, menu and the latest movements of the card in view", async () => {
  show();
  await screen.findByText("- Rp 25.000");
  expect((await screen.findAllByText("Rp 2.450.000")).length).toBeGreaterThan(1);
  await press("Lihat Semua");
  await screen.findByText('mutation {"account_no":"1010000001"}');
});

it.each([
  ["Setor", 'Sumber Dana {"method":{},"account_no":"1010000001"}'],
  ["Transfer", 'Pilih Tujuan {"dest":{}}'],
  ["Bayar", "payment {}"],
  ["Loket", 'loket {"screen":"loketpage","pop":true}'],
  ["Uang Bekal Santri", 'student {"screen":"Santri"}'],
  ["Zakat", "donation {}"],
])("leads from %s on", async (button, opened) => {
  show();
  await press(button);
  await screen.findByText(opened);
});

it("keeps somebody whose money is blocked from paying, also when the flag is a text", async () => {
  show(siti, { moneyout_blocked: "1" });
  await press("Bayar");
  await screen.findByText(/^Akun anda sedang dalam pengawasan/);
  expect(screen.queryByText("payment {}")).not.toBeOnTheScreen();
});

it("shows somebody who waits for their verification the product and the state of things", async () => {
  show("0812 0000 0212");
  await screen.findByText(/^Simpanan Wadi'ah/);
  await screen.findByText("Data Anda sedang dalam proses verifikasi.");
  for (const text of ["Setor", "Mutasi Terakhir"]) expect(screen.queryByText(text)).not.toBeOnTheScreen();
  await press("Zakat");
  await screen.findByText("Silahkan Verifikasi Diri Anda.");
});

it("shows beside a card without an account what the product is, in the menu's place", async () => {
  show();
  await screen.findByText("Setor");
  const [strip] = screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.horizontal);
  if (strip) fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: 2 * (COLUMN_WIDTH - 32) } } });
  await screen.findByText(/^Simpanan berjangka/);
  expect(screen.queryByText("Setor")).not.toBeOnTheScreen();
  screen.getByText("Rp 0");
});

it("leads from the wallet in the tab of bill payments to that tab's first page", async () => {
  store.dispatch(setUser(backend.signIn(siti)));
  renderScreen(<MainTab />);
  act(() => navigate("loket", { screen: "wallet" }));
  fireEvent.press(await screen.findByRole("button", { name: "Loket" }));
  await screen.findByText("Bayar & Beli");
});

it("offers another try when the accounts didn't load", async () => {
  next("GET", "savings/all", "break");
  show();
  fireEvent.press(await screen.findByRole("button", { name: "Coba Lagi" }));
  await screen.findByText("Transfer");
});

it("shows no balance from before a payment in doubt, and all that one pays with", async () => {
  show();
  await screen.findAllByText("Rp 2.450.000");
  next("POST", "zakat/payment", "lose");
  next("GET", "savings/all", "break");
  await act(() =>
    pay(payZakat({ oid: 1, zakat_type: "penghasilan", amount: 5000 }, PIN), { name: "Zakat", unknown: () => {} }),
  );
  await screen.findByText("-");
  screen.getByText("Transfer");
  expect(store.getState().main.user?.eva_balance).toBe(IN_DOUBT);
  act(() => refresh("user_wallets"));
  await screen.findAllByText("Rp 2.445.000");
});

it("encodes the card's QR code", async () => {
  expect(toBase64("1010000001")).toBe("MTAxMDAwMDAwMQ==");
  expect(toBase64("Wadi’ah")).toBe("V2FkaeKAmWFo");
  show();
  const [small] = await screen.findAllByRole("button", { name: "Perbesar kode QR" });
  if (small) fireEvent.press(small);
  await waitFor(() => expect(screen.getAllByRole("img", { name: "Kode QR" }).length).toBeGreaterThan(1));
});

import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { backend } from "../../backend/app";
import { channels } from "../../backend/data/channels";
import { next } from "../../backend/faults";
import { stackOf } from "../../src/components/page/routes";
import { navigationRef } from "../../src/core/navigation";
import type { User } from "../../src/core/records";
import { setDev } from "../../src/core/slices/api";
import { setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { getPaymentRemark, PaymentModal } from "../../src/features/wallet";
import { type MethodKind, methodSections } from "../../src/features/wallet/payment/methods";
import type { Payment } from "../../src/features/wallet/payment/PaymentModal";
import type { PaymentSheetBill } from "../../src/features/wallet/records";
import { IN_DOUBT } from "../../src/helpers/money";
import { renderScreen } from "../render";
import { gone, press } from "../showScreen";
import { enterPin } from "./askPin";

const bill: PaymentSheetBill = {
  title: "Farhan Wijaya",
  sub_total: "150000.00",
  admin_fee: 2500,
  other_fee: [{ title: "Biaya Bank", value: 4000 }],
  total: 156_500,
  items: [
    { id: 1, name: "Syahriah", description: "Desember", price: 100_000 },
    { id: 2, name: "Katering", price: "50000" },
  ],
};

const onSubmit = jest.fn<void, [Payment]>();
beforeEach(() => onSubmit.mockClear());

interface Showing {
  kinds?: MethodKind[];
  data?: PaymentSheetBill;
}

function Bill({ route }: { route: { params: Showing } }) {
  const [shown, setShown] = useState(true);
  const { kinds, data = bill } = route.params;
  return (
    <PaymentModal
      isVisible={shown}
      onDissmiss={() => setShown(false)}
      data={data}
      onSubmit={onSubmit}
      methodAvailable={kinds}
    />
  );
}
const Opened = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>;

async function showSheet({ changes, ...initialParams }: Showing & { changes?: Partial<User> } = {}) {
  store.dispatch(setUser({ ...backend.signIn("0812 0000 0201"), ...changes }));
  const Stack = stackOf({ bill: { screen: Bill, initialParams }, wallet: { screen: Opened } });
  renderScreen(<Stack />);
  await screen.findByText("Bayar");
}

const handedOver = () => onSubmit.mock.calls.map(([{ callback, icon, ...payment }]) => payment);

test("the bill's details name every amount and item", async () => {
  await showSheet();
  await press("Detail");
  await screen.findByText("Detail Pembayaran");
  const texts = ["Total Harga", "Rp150.000", "Biaya Admin", "Rp2.500", "Biaya Bank", "Rp4.000", "Total Bayar"];
  for (const text of [...texts, "Syahriah", "Desember", "Rp100.000", "Katering", "Rp50.000"]) screen.getByText(text);
  for (const text of ["Farhan Wijaya", "Rp156.500"]) expect(screen.getAllByText(text)).toHaveLength(2);
  expect(screen.queryByText("Metode Pembayaran")).not.toBeOnTheScreen();
});

test("savings are paid with the PIN, once for many taps; a refusal leaves room for another try", async () => {
  await showSheet({ kinds: ["tabungan"] });
  await screen.findByText("Saldo: Rp2.450.000");
  expect(screen.queryByText("Ganti")).not.toBeOnTheScreen();
  await press("Bayar");
  await enterPin("271828", 10);
  expect(handedOver()).toMatchObject([{ value: "tabungan", channel_type: "tabungan", pin: "271828" }]);
  act(() => onSubmit.mock.lastCall?.[0].callback.onSettled({ end: "refused", message: "PIN tidak valid" }));
  await enterPin("141421", 10);
  expect(handedOver().map(({ pin }) => pin)).toEqual(["271828", "141421"]);
});

test.each([
  [{ account_status: "blocked" }, false, "Akun Anda tidak aktif. Silahkan hubungi admin."],
  [{ account_kyc: "waiting" as const }, false, "Silahkan aktifkan tabungan terlabih dahulu."],
  [{}, true, "Tidak diperkenankan melakukan transaksi dengan akun demo."],
])("of a user with %j, in demo mode: %p, no PIN is asked", async (changes, demo, message) => {
  if (demo) store.dispatch(setDev());
  await showSheet({ changes });
  await press("Bayar");
  await screen.findByText(message);
  expect(screen.queryByText("Masukkan PIN Anda")).not.toBeOnTheScreen();
});

test("savings that don't suffice say what they lack and lead to the ways to add money", async () => {
  await showSheet({ changes: { eva_balance: "156499.00" } });
  await screen.findByText("Saldo tidak mencukupi");
  screen.getByText("Rp1");
  fireEvent.press(screen.getByText("Bayar"));
  expect(screen.queryByText("Masukkan PIN Anda")).not.toBeOnTheScreen();
  await press("Topup");
  await screen.findByText(/"Sumber Dana".*"1010000001"/);
  await gone("Pembayaran");
});

test("users can pay although their balance is unknown", async () => {
  await showSheet({ changes: { eva_balance: IN_DOUBT } });
  await screen.findByText("Saldo: -");
  await press("Bayar");
  await screen.findByText("Masukkan PIN Anda");
});

test("an e-wallet gets the phone number that belongs to it, and one payment for ten taps", async () => {
  await showSheet({ kinds: ["bank_va", "qris", "ewallet"] });
  screen.getByText("-");
  await press("Pilih Metode Pembayaran");
  await press("OVO");
  fireEvent.changeText(await screen.findByLabelText("Masukkan nomor hp anda"), "081200000201");
  await press("Ganti");
  await press("DANA");
  await gone("OVO");
  const pay = await screen.findByText("Bayar");
  act(() => {
    for (let tap = 0; tap < 10; tap++) fireEvent.press(pay);
  });
  expect(handedOver()).toMatchObject([{ value: "dana", channel_type: "ewallet", phone: "" }]);
});

test("the PIN pad can't be closed while it pays, and closes with the reply", async () => {
  await showSheet({ kinds: ["tabungan"] });
  await press("Bayar");
  await enterPin("271828");
  fireEvent.press(screen.getByLabelText("Tutup"));
  fireEvent(screen.getByText("Masukkan PIN Anda"), "requestClose");
  await act(() => new Promise((done) => setTimeout(done, 600)));
  screen.getByText("Masukkan PIN Anda");
  act(() => onSubmit.mock.lastCall?.[0].callback.onSettled({ end: "unknown" }));
  await gone("Bayar");
});

test("a payment sheet that is closing takes no second payment", async () => {
  await showSheet({ kinds: ["bank_va"] });
  await press("Pilih Metode Pembayaran");
  fireEvent.press(await screen.findByRole("button", { name: "Transfer Virtual Account" }));
  const pay = screen.getByText("Bayar");
  fireEvent.press(pay);
  act(() => {
    onSubmit.mock.lastCall?.[0].callback.onSettled({ end: "done" });
    fireEvent.press(screen.getByLabelText("Kembali"));
  });
  fireEvent.press(screen.getByText("Bayar"));
  expect(handedOver()).toMatchObject([{ value: "va", channel_type: "bank_va" }]);
});

test("a chosen way to pay is dropped when the bill can't be paid with it any more", async () => {
  await showSheet();
  await press("Ganti");
  await press("QRIS");
  const change = (params: Showing) => act(() => navigationRef.navigate("bill", params));
  change({ data: { ...bill, total: 5_000_000 } });
  screen.getByText("-");
  change({ data: bill, kinds: ["bank_va"] });
  fireEvent.press(screen.getByText("Bayar"));
  expect(onSubmit).not.toHaveBeenCalled();
});

test("the methods that didn't load can be asked for again", async () => {
  next("GET", "cashin/list", "break");
  await showSheet({ kinds: ["banks_va"] });
  await press("Pilih Metode Pembayaran");
  await press("Coba Lagi");
  await screen.findByText("Bank BCA");
});

const offered = (kinds: MethodKind[], total = 100_000) =>
  methodSections(kinds, { total, balance: 0 }, channels).map(({ id, method, rows }) => [
    id,
    method?.value,
    ...rows.map(({ method: { value, channel_type } }) => `${value} ${channel_type}`),
  ]);

test("each kind of method has its place in the picker", () => {
  const apps = ["ovo ewallet", "dana ewallet", "linkaja ewallet", "shopeepay ewallet"];
  const banks = ["bca bank_va", "bni bank_va", "bri bank_va", "mandiri bank_va"];
  expect(offered(["bank_va", "qris", "ewallet"])).toEqual([
    ["bank", "va"],
    ["wallet", undefined, "gopay qris", ...apps, "qris qris"],
  ]);
  expect(offered(["banks_va"])).toEqual([["bank", undefined, ...banks]]);
  expect(offered(["ewallet"])).toEqual([["wallet", undefined, ...apps]]);
  expect(offered(["ewallet_qris"])).toEqual([["wallet", undefined]]);
  expect(methodSections(["banks_va", "qris"], { total: 1, balance: 0 }).map(({ rows }) => rows)).toEqual([[], []]);
});

test.each([
  [1500, false],
  [1501, true],
  [4_999_999, true],
  [5_000_000, false],
])("QRIS takes %p: %p", (total, takes) => expect(offered(["qris"], total)[0]?.length).toBe(takes ? 4 : 2));

test("payment kinds have names, providers have none", () => {
  expect(getPaymentRemark("ewallet_qris")).toBe("QR Code (QRIS) by GPN");
  expect(getPaymentRemark("va")).toBe("");
});

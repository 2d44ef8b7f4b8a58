import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { backend } from "../../backend/app";
import { PIN } from "../../backend/data/accounts";
import { next } from "../../backend/faults";
import { stackOf } from "../../src/components/page/routes";
import { RNBottomModal } from "../../src/components/window/BottomModal";
import { showAlert } from "../../src/core/messages";
import { navigate, replace } from "../../src/core/navigation";
import { endSession } from "../../src/core/request";
import { clearUser, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { pay, showInputPin } from "../../src/features/wallet";
import { paymentCode } from "../../src/features/wallet/code/requests";
import { NumberInput } from "../../src/features/wallet/pin/NumberInput";
import { walletRoutes } from "../../src/features/wallet/routes";
import { renderScreen } from "../render";
import { watchSecrets } from "../secrets";
import { gone } from "../showScreen";
import { enterPin, showPayment, told } from "./askPin";

const siti = "0812 0000 0201";
const dots = (count: number) => screen.findByLabelText(`${count} dari 6 angka`);
const padIsGone = () => gone("Masukkan PIN Anda");
/**
 * Answers the question that follows the pad. On a busy machine the question may be drawn anew just after it has opened.
 * So this finds and presses the button in one go: a press on the former drawing would be lost.
 */
const answer = (words: string) => waitFor(() => fireEvent.press(screen.getByText(words)));

test("the sixth digit sends the PIN, and the pad closes with the success", async () => {
  showPayment(siti, paymentCode);
  fireEvent.press(screen.getByText("Bayar")); // a second tap, while the pad opens
  await enterPin("27");
  fireEvent.press(screen.getByLabelText("Hapus"));
  await dots(1);
  fireEvent.press(screen.getByLabelText("Hapus"));
  fireEvent.press(screen.getByLabelText("Hapus"));
  await dots(0);
  await enterPin(PIN);
  await dots(0);
  await padIsGone();
  expect(told.done).toHaveBeenCalledTimes(1);
  expect(told.closed).not.toHaveBeenCalled();
});

async function failThreeTimes() {
  showPayment(siti, paymentCode);
  for (let attempt = 0; attempt < 3; attempt++) {
    await enterPin("000000");
    if (attempt < 2) await gone("Memuat");
  }
}

test("nobody is asked about the PIN of a user whose session has ended", async () => {
  await failThreeTimes();
  await padIsGone();
  act(endSession);
  await act(() => new Promise((done) => setTimeout(done, 600)));
  expect(screen.queryByText("PIN yang anda masukkan salah.")).toBeNull();
});

test("the third wrong PIN asks whether to reset it; another pad counts anew", async () => {
  await failThreeTimes();
  await screen.findByText("PIN yang anda masukkan salah.");
  await answer("Batal");
  expect(told.cancelled).toHaveBeenCalledTimes(1);
  await gone("Batal");

  fireEvent.press(screen.getByText("Bayar"));
  await enterPin("000000");
  await gone("Memuat");
  await enterPin(PIN);
  await padIsGone();
  expect(told.done).toHaveBeenCalledTimes(1);
});

test.each([
  ["Saldo tidak mencukupi, atau PIN tidak valid.", "Saldo Anda tidak mencukupi.", false],
  ["Your Session has expired", "Sesi akun anda telah berakhir, silahkan login kembali", false],
  ["Layanan sedang sibuk.", "Layanan sedang sibuk.", true],
])("after the refusal %p it says %p; the pad stays: %p", async (message, shown, stays) => {
  next("POST", "/otp", "refuse", message);
  showPayment(siti, paymentCode);
  await enterPin(PIN);
  await screen.findByText(shown);
  if (stays) await dots(0);
  else await padIsGone();
  expect(told.closed).toHaveBeenCalledTimes(stays ? 0 : 1);
  expect(told.done).not.toHaveBeenCalled();
});

test("a low balance leads to the ways to add money", async () => {
  next("POST", "/otp", "refuse", "Saldo Anda tidak mencukupi.");
  showPayment(siti, paymentCode);
  await enterPin(PIN);
  await answer("Isi Saldo");
  await screen.findByText(/^main .*"loket".*"wallet".*"Sumber Dana".*"1010000001"/);
});

test("who has forgotten the PIN gets to its reset, over the profile", async () => {
  showPayment(siti, paymentCode);
  fireEvent.press(await screen.findByText("Lupa PIN Anda ?"));
  await screen.findByText(/^main .*"profile".*"Lupa PIN"/);
  expect(told.cancelled).not.toHaveBeenCalled();
  expect(told.closed).toHaveBeenCalledTimes(1);
});

test("without a PIN there is the offer to make one", async () => {
  showPayment("0812 0000 0212", paymentCode);
  await screen.findByText("Buat PIN Anda");
  expect(screen.queryByText("Lupa PIN Anda ?")).toBeNull();
  fireEvent.press(screen.getByLabelText("Tutup"));
  expect(told.cancelled).toHaveBeenCalledTimes(1);
});

test("a visitor is asked to sign in", async () => {
  showPayment(undefined, paymentCode);
  await screen.findByText("Fitur tidak dapat diakses.");
  expect(told.closed).toHaveBeenCalledTimes(1);
});

test.each([
  [
    "the session ends",
    () => {
      store.dispatch(clearUser());
      replace("main");
    },
  ],
  ["the screen that has asked goes", () => replace("main")],
  ["another message takes its place", () => showAlert({ title: "Pengumuman" })],
])("the pad leaves, and its caller knows, when %s", async (_, happen) => {
  showPayment(siti, paymentCode);
  await screen.findByText("Masukkan PIN Anda");
  act(happen);
  await padIsGone();
  expect(screen.queryByText("Buat PIN Anda")).toBeNull();
  expect(told.closed).toHaveBeenCalledTimes(1);
});

test("the pad hears of a success even when its caller can't read the reply", async () => {
  store.dispatch(setUser(backend.signIn(siti)));
  const onSettled = jest.fn();
  const done = () => {
    throw new Error("unreadable");
  };
  await expect(pay(paymentCode(PIN), { name: "Kode", done }, { onSettled })).rejects.toThrow("unreadable");
  expect(onSettled).toHaveBeenCalledWith(expect.objectContaining({ end: "done" }));
});

test("a PIN is found in no storage, address, log or cache, neither refused nor accepted", async () => {
  const search = watchSecrets();
  showPayment(siti, paymentCode);
  for (const pin of ["739154", PIN]) {
    await enterPin(pin);
    search(pin);
    await gone("Memuat");
    search(pin);
  }
  await padIsGone();
  await new Promise((done) => setTimeout(done, 300)); // the state is saved a moment after a change
  search(PIN);
  jest.restoreAllMocks();
});

/** The keypad's views. Each key is 80 points wide and high, and 20 points from the next. */
const keypad = {
  children: [0, 100, 200, 300].map((top) => ({
    children: [0, 100, 200].map((left) => ({
      getBoundingClientRect: () => ({ left, top, right: left + 80, bottom: top + 80 }),
    })),
  })),
};
interface Finger {
  identifier: string;
  pageX: number;
  pageY: number;
  /** The place in the window, which only browsers tell. */
  clientY?: number;
  /** The key that the phone says the finger touches. */
  target: number;
}
const on1: Finger = { identifier: "0", pageX: 40, pageY: 40, target: 1 };
const on5: Finger = { identifier: "1", pageX: 140, pageY: 140, target: 5 };
const between: Finger = { identifier: "1", pageX: 90, pageY: 40, target: 0 };
const scrolled = (finger: Finger): Finger => ({ ...finger, pageY: finger.pageY + 100, clientY: finger.pageY });

test.each<[string, number[], [event: string, target: number, changed: Finger[], touches: Finger[]][]]>([
  ["a single finger is left to its key", [], [["touchStart", 1, [on1], [on1]]]],
  [
    "Android says of both fingers that they touch the first key",
    [1, 5],
    [
      ["touchStart", 1, [on1], [on1]],
      ["touchStart", 1, [{ ...on5, target: 1 }], [on1, { ...on5, target: 1 }]],
    ],
  ],
  [
    "an iPhone tells both keys of two fingers that land at once",
    [1, 5],
    [
      ["touchStart", 1, [on1, on5], [on5, on1]],
      ["touchStart", 5, [on1, on5], [on5, on1]],
    ],
  ],
  [
    "a browser has scrolled the page",
    [1, 5],
    [
      ["touchStart", 1, [scrolled(on1)], [scrolled(on1)]],
      ["touchStart", 5, [scrolled(on5)], [scrolled(on1), scrolled(on5)]],
    ],
  ],
  [
    "the second finger lands between two keys",
    [1],
    [
      ["touchStart", 1, [on1], [on1]],
      ["touchStart", 0, [between], [on1, between]],
    ],
  ],
  [
    "the first finger has slid to another key",
    [5],
    [
      ["touchStart", 1, [on1], [on1]],
      ["touchStart", 5, [on5], [{ ...on1, pageX: 140 }, on5]],
    ],
  ],
  [
    "a call has taken an earlier touch away",
    [5, 1],
    [
      ["touchStart", 1, [on1], [on1]],
      ["touchCancel", 1, [on1], []],
      ["touchStart", 5, [on1, on5], [on1, on5]],
      ["touchStart", 1, [on1, on5], [on1, on5]],
    ],
  ],
])("two thumbs type each key once: %s", (_, typed, events) => {
  const type = jest.fn();
  renderScreen(<NumberInput containerWidth="100%" onChangeText={type} />);
  for (const [event, target, changedTouches, touches] of events)
    fireEvent(screen.getByText("1"), event, {
      currentTarget: keypad,
      nativeEvent: { target, changedTouches, touches },
      preventDefault: () => {},
    });
  expect(type.mock.calls.flat()).toEqual(typed);
});

const Asking = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>;

test.each([
  ["0271", "0271"],
  ["PIN: 027 134", "027134"],
])("the PIN screen hands %p as %p to the route that asked, which keeps its own parameters", async (typed, pin) => {
  const Stack = stackOf({ development_payments: { screen: Asking, initialParams: { id: 7 } }, pin: walletRoutes.pin });
  renderScreen(<Stack />);
  await screen.findByText('{"id":7}');
  act(() => navigate("pin", { screen: "development_payments" }));
  fireEvent.press(await screen.findByText("Lanjutkan"));
  await screen.findByText("Harap masukkan PIN anda.");
  const field = screen.getByLabelText("PIN");
  fireEvent.changeText(field, typed);
  // An iPhone gives no touch to a field that is less opaque.
  expect(StyleSheet.flatten(field.props.style).opacity).toBeGreaterThan(0.01);
  fireEvent.press(screen.getByText("Lanjutkan"));
  await screen.findByText(`{"id":7,"pin":"${pin}"}`);
});

/** A screen that shows a bill in a window. */
function Bill() {
  const [open, setOpen] = useState(true);
  closeBill = () => setOpen(false);
  return (
    <RNBottomModal isVisible={open}>
      <Text>Tagihan</Text>
    </RNBottomModal>
  );
}
let closeBill = () => {};

test.each([
  ["before the PIN is typed", false],
  ["while the payment runs", true],
])("a pad over a window goes with it: %s", async (_, typed) => {
  store.dispatch(setUser(backend.signIn(siti)));
  renderScreen(<Bill />);
  await screen.findByText("Tagihan");
  const submit = jest.fn<void, Parameters<Parameters<typeof showInputPin>[0]>>();
  act(() => showInputPin(submit, { onClosed: told.closed }));
  await screen.findByText("Masukkan PIN Anda");
  if (typed) await enterPin(PIN);
  act(() => closeBill());
  await gone("Tagihan");
  await padIsGone();
  act(() => submit.mock.lastCall?.[1].onSettled({ end: "left" }));
  expect(told.closed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Masukkan PIN Anda")).toBeNull();
});

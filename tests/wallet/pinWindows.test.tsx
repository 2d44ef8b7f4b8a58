import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { PIN } from "../../backend/data/accounts";
import { db } from "../../backend/state";
import type { Routes } from "../../src/components/page/routes";
import { wayBack } from "../../src/components/window/wayBack";
import { goBack, navigate } from "../../src/core/navigation";
import { loketRoutes } from "../../src/features/loket/routes";
import { studentRoutes } from "../../src/features/student-card/routes";
import { donationRoutes } from "../../src/features/ziswaf/routes";
import { holdBack } from "../holdBack";
import { gone, opened, press, showScreen, type } from "../showScreen";
import { enterPin } from "./askPin";

const bills = (initialRouteName: string) => ({
  bills: { ...studentRoutes["Dana Pendidikan"], initialParams: { student_id: 63, initialRouteName } },
});

const asked: { what: string; routes: Routes; ask: () => Promise<void>; question: string }[] = [
  {
    what: "a gift of any amount",
    routes: { gift: { ...donationRoutes.donation_nominal, initialParams: { id: 3 } } },
    ask: async () => {
      await press("5.000");
      await press("Bayar");
    },
    question: "Masukkan PIN Anda",
  },
  {
    what: "a gift of slots",
    routes: { slot: { ...donationRoutes.donation_slot, initialParams: { id: 2, slot_value: "50000" } } },
    ask: async () => {
      fireEvent.press(await screen.findByLabelText("Tambah"));
      await press("Bayar");
    },
    question: "Masukkan Pin Anda",
  },
  {
    what: "a top-up",
    routes: {
      "E-Wallet": {
        ...loketRoutes["E-Wallet"],
        initialParams: { service: { type: "ewallet", name: "OVO", code: "OVO" } },
      },
    },
    ask: async () => {
      await press("50.000");
      await press("Ya");
    },
    question: "Masukkan PIN Anda",
  },
  {
    what: "a part of a bill",
    routes: bills("Cicilan"),
    ask: async () => {
      await press("Uang Gedung");
      await type("Masukkan Nominal Bayar", "5000");
      await press("Bayar Sekarang");
    },
    question: "Masukkan PIN Anda",
  },
  {
    what: "tuition",
    routes: bills("Reguler"),
    ask: async () => {
      await press("Lanjutkan Pembayaran");
      await press("Bayar");
    },
    question: "Masukkan PIN Anda",
  },
];

test.each(asked)("the PIN for $what is asked for nowhere else, and not later", async ({ routes, ask, question }) => {
  showScreen({ ...routes, ...opened("main") }, "0812 0000 0201");
  await ask();
  await screen.findByText(question);
  act(() => navigate("main"));
  await waitFor(() => expect(screen.UNSAFE_queryAllByType("Modal" as never)).toHaveLength(0));
  act(goBack);
  await act(() => new Promise((done) => setTimeout(done, 600)));
  expect(!screen.queryByText(question)).toBe(true);
});

const unleavable = asked.filter(({ what }) => /^a gift|^tuition/.test(what));

test.each(unleavable)(
  "the way back closes the window that asks for the PIN for $what, but not while it pays",
  async ({ routes, ask, question }) => {
    showScreen({ ...routes, ...opened("success") }, "0812 0000 0201");
    const back = () => act(() => void wayBack());
    await ask();
    await screen.findByText(question);
    back();
    await gone(question);
    await press("Bayar");
    const before = db.ledger.length;
    const deliver = holdBack((method) => method === "POST");
    if (question === "Masukkan PIN Anda") await enterPin(PIN);
    else {
      await type("PIN", PIN);
      await press("Lanjutkan");
    }
    await waitFor(() => expect(db.ledger).toHaveLength(before + 1));
    back();
    back();
    await act(() => new Promise((done) => setTimeout(done, 400)));
    screen.getByText(question);
    await deliver();
    await screen.findByText(/berhasil/);
    await gone(question);
    jest.restoreAllMocks();
  },
);

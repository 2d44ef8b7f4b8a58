import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Routes } from "../../src/components/page/routes";
import { goBack, navigate } from "../../src/core/navigation";
import { loketRoutes } from "../../src/features/loket/routes";
import { studentRoutes } from "../../src/features/student-card/routes";
import { donationRoutes } from "../../src/features/ziswaf/routes";
import { opened, press, showScreen, type } from "../showScreen";

const bills = (initialRouteName: string) => ({
  bills: { ...studentRoutes["Dana Pendidikan"], initialParams: { student_id: 63, initialRouteName } },
});

const asked: { what: string; routes: Routes; ask: () => Promise<void>; question: string }[] = [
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

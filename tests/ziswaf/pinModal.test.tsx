import { act, fireEvent, screen } from "@testing-library/react-native";
import { PIN } from "../../backend/data/accounts";
import { balanceOf } from "../../backend/data/ledger";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { goBack } from "../../src/core/navigation";
import { setDev } from "../../src/core/slices/api";
import { store } from "../../src/core/store";
import { watchSecrets } from "../secrets";
import { gone, press, type } from "../showScreen";
import { showGiving, siti } from "./showGiving";

afterEach(() => jest.restoreAllMocks());

const savings = () => balanceOf(db.ledger, store.getState().main.user?.eva ?? "");

/** Chooses one slot of 50.000 and opens the PIN pad. */
async function chooseSlot(phone?: string) {
  showGiving("donation_slot", phone, { id: 2, slot_value: "50000" });
  fireEvent.press(await screen.findByLabelText("Tambah"));
  await press("Bayar");
}

async function confirm(pin: string, taps = 1) {
  await type("PIN", pin);
  const button = screen.getByText("Lanjutkan");
  act(() => {
    for (let tap = 0; tap < taps; tap++) fireEvent.press(button);
  });
}

test("ten taps whose reply is lost make one gift, and the savings' history tells of it", async () => {
  await chooseSlot(siti);
  const before = [savings(), db.ledger.length];
  next("POST", "/donation/payment", "lose");
  await confirm(PIN, 10);
  await screen.findByText(/^main .*"wallet".*"mutation"/);
  await screen.findByText(/^Belum ada jawaban\. Transaksi mungkin sudah berhasil/);
  await gone("Masukkan Pin Anda");
  expect([savings(), db.ledger.length]).toEqual([(before[0] ?? 0) - 50_000, (before[1] ?? 0) + 1]);
});

test("after a refusal another try is open, also when it came as a regular reply", async () => {
  await chooseSlot(siti);
  const before = db.ledger.length;
  const refusal = { status: "error", error_message: "Donasi ditutup." };
  jest.spyOn(global, "fetch").mockResolvedValueOnce(Response.json(refusal));
  await confirm(PIN);
  await screen.findByText("Donasi ditutup.");
  await confirm("27");
  await screen.findByText(/tidak valid/);
  expect(db.ledger).toHaveLength(before);
  await confirm(`${PIN.slice(0, 3)} ${PIN.slice(3)}`);
  await screen.findByText('success {"text":"Pembayaran donasi berhasil!"}');
  expect(db.ledger).toHaveLength(before + 1);
  act(goBack);
  expect(await screen.findByLabelText("Jumlah Slot")).toHaveProp("value", "0");
});

test("nobody can leave while the payment runs, and the PIN stands nowhere", async () => {
  const search = watchSecrets();
  await chooseSlot(siti);
  const answer = fetch;
  let reply = () => {};
  jest.spyOn(global, "fetch").mockImplementationOnce(async (...request) => {
    await new Promise<void>((proceed) => {
      reply = proceed;
    });
    return answer(...request);
  });
  await confirm(PIN);
  search(PIN);
  for (const way of screen.getAllByLabelText("Kembali")) fireEvent.press(way);
  await act(() => new Promise((done) => setTimeout(done, 400)));
  screen.getByText("Masukkan Pin Anda");
  await act(async () => reply());
  await screen.findByText(/^success/);
  search(PIN);
});

test.each(["donation_slot", "donation_nominal"] as const)(
  "nothing is paid from the demo account: %s",
  async (route) => {
    store.dispatch(setDev());
    const sent = jest.spyOn(global, "fetch");
    if (route === "donation_slot") await chooseSlot(siti);
    else {
      showGiving(route, siti, { id: 3 });
      await press("5.000");
      await press("Bayar");
    }
    await screen.findByText("Tidak diperkenankan melakukan transaksi dengan akun demo.");
    expect(sent.mock.calls.filter(([, init]) => init?.method === "POST")).toEqual([]);
  },
);

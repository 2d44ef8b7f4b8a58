import { act, screen, waitFor } from "@testing-library/react-native";
import { backend } from "../../backend/app";
import { PIN } from "../../backend/data/accounts";
import { balanceOf, type Entry } from "../../backend/data/ledger";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { queryClient } from "../../src/core/queries";
import { setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { holdBack } from "../holdBack";
import { gone } from "../showScreen";
import { enterPin, openShop, showPayment, told } from "./askPin";
import { moneyRequests } from "./moneyRequests";

afterEach(() => jest.restoreAllMocks());

const unsure = /^Belum ada jawaban\. Transaksi mungkin sudah berhasil/;

interface Trouble {
  name: string;
  arrange?: (url: string) => void;
  pin?: string;
  /** Whether the money moves in spite of the trouble. */
  moves: boolean;
  /** The message that the user reads. Missing after a success, which the screen itself shows. */
  reads?: RegExp;
}

const troubles: Trouble[] = [
  { name: "nothing but many taps", moves: true },
  { name: "a lost reply", arrange: (url) => next("POST", url, "lose"), moves: true, reads: unsure },
  {
    name: "a service that breaks down afterwards",
    arrange: (url) => next("POST", url, "crash"),
    moves: true,
    reads: unsure,
  },
  { name: "a service that takes too long", arrange: (url) => next("POST", url, "timeout"), moves: true, reads: unsure },
  { name: "a gateway's error page", arrange: (url) => next("POST", url, "break"), moves: false, reads: unsure },
  {
    name: "a connection that breaks before the request has left",
    arrange: () => jest.mocked(fetch).mockRejectedValueOnce(new TypeError("Network request failed")),
    moves: false,
    reads: unsure,
  },
  {
    name: "a session that a gateway has ended",
    arrange: () =>
      jest.mocked(fetch).mockResolvedValueOnce(Response.json({ message: "Unauthorized" }, { status: 401 })),
    moves: false,
    reads: /^Sesi akun anda telah berakhir/,
  },
  {
    name: "a refusal without a word",
    arrange: () => jest.mocked(fetch).mockResolvedValueOnce(Response.json({ status: "error" })),
    moves: false,
    reads: /^Permintaan ditolak/,
  },
  { name: "a wrong PIN", pin: "000000", moves: false, reads: /tidak valid/ },
  {
    name: "a low balance",
    arrange: (url) => next("POST", url, "refuse", "Saldo Anda tidak mencukupi."),
    moves: false,
    reads: /^Saldo Anda tidak mencukupi/,
  },
];

const cases = moneyRequests.flatMap((request) => troubles.map((trouble) => ({ request, trouble })));

test.each(cases)("$request.name is made at most once: $trouble.name", async ({ request, trouble }) => {
  const { call, cost } = request;
  const { arrange, pin = PIN, moves, reads } = trouble;
  const sent = jest.spyOn(global, "fetch");
  const { url } = call(pin);
  const tries = () => sent.mock.calls.filter(([address]) => String(address).endsWith(url)).length;
  const before = [...db.ledger];

  showPayment("0812 0000 0201", call);
  arrange?.(`/${url}`);
  const savings = store.getState().main.user?.eva ?? "";
  await enterPin(pin, 10);
  if (reads) await waitFor(() => screen.getAllByText(reads));
  else await waitFor(() => expect(told.done).toHaveBeenCalled());
  if (reads === unsure) await screen.findByText(/^main .*"wallet".*"mutation"/);

  // The user closes the application, and opens it again. It must not repeat the payment by itself.
  screen.unmount();
  queryClient.clear();
  openShop(call);
  await act(() => new Promise((done) => setTimeout(done, 50)));

  const made: Entry[] = db.ledger.slice(before.length);
  expect(made).toHaveLength(moves ? 1 : 0);
  expect(db.ledger.slice(0, before.length)).toEqual(before);
  expect(balanceOf(db.ledger, savings)).toBe(balanceOf(before, savings) - (moves ? cost : 0));
  expect(tries()).toBe(1);
  expect(told.done).toHaveBeenCalledTimes(moves && !reads ? 1 : 0);
});

test("nobody but the payer hears of a payment", async () => {
  const { call } = moneyRequests[0] as (typeof moneyRequests)[number];
  const deliver = holdBack((method) => method === "POST");
  const before = db.ledger.length;
  showPayment("0812 0000 0201", call);
  await enterPin(PIN);
  await waitFor(() => expect(db.ledger).toHaveLength(before + 1));
  act(() => void store.dispatch(setUser(backend.signIn("0812 0000 0214"))));
  await deliver();
  await gone("Masukkan PIN Anda");
  expect(told.done).not.toHaveBeenCalled();
});

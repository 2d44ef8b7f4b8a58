import { fireEvent, screen } from "@testing-library/react-native";
import { backend } from "../../backend/app";
import { PIN } from "../../backend/data/accounts";
import { next } from "../../backend/faults";
import { Button } from "../../src/components/look/Button";
import { stackOf } from "../../src/components/page/routes";
import { navigate } from "../../src/core/navigation";
import { setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { walletRoutes } from "../../src/features/wallet/routes";
import { readCode } from "../readCode";
import { renderScreen } from "../render";
import { gone } from "../showScreen";
import { enterPin } from "./askPin";

afterEach(() => jest.restoreAllMocks());

const Shop = stackOf({
  home: { screen: () => <Button label="Bayar di Kasir" onPress={() => navigate("payment")} /> },
  payment: walletRoutes.payment,
});

async function openCode() {
  store.dispatch(setUser(backend.signIn("0812 0000 0201")));
  renderScreen(<Shop />);
  fireEvent.press(screen.getByText("Bayar di Kasir"));
  await screen.findByText("Masukkan PIN Anda");
}

test("the cashier's reader takes the code, which expires and is renewed in the same form", async () => {
  await openCode();
  await enterPin("000000");
  await screen.findByText("PIN yang Anda masukkan tidak valid.");
  await enterPin(PIN);
  await gone("Masukkan PIN Anda");
  await screen.findByText(/^Code expires (5:0|4:5\d)$/);
  const [qr = ""] = await readCode("Kode QR", 0.2);
  expect(qr).toMatch(/^QRCode \d{10}$/);
  const code = qr.slice(7);
  fireEvent.press(screen.getByText("Barcode"));
  screen.getByText(code);
  expect(await readCode("Barcode")).toEqual([`Code128 ${code}`]);

  const { now } = Date;
  const clock = jest.spyOn(Date, "now").mockImplementation(() => now() + 5 * 60 * 1000);
  await screen.findByText("Kode anda telah kedaluwarsa");
  expect(screen.queryByText(code)).not.toBeOnTheScreen();
  clock.mockRestore();
  fireEvent.press(screen.getByText("Perbarui Kode"));
  await enterPin(PIN);
  await screen.findByText(/^Code expires/);
  const [renewed] = await readCode("Barcode");
  expect(renewed).toMatch(/^Code128 \d{10}$/);
  expect(renewed).not.toContain(code);
});

test("the screen closes with a pad that has brought no code", async () => {
  await openCode();
  fireEvent.press(screen.getByLabelText("Tutup"));
  await screen.findByText("Bayar di Kasir");
});

test("a code whose time isn't told counts as expired, and can be renewed", async () => {
  await openCode();
  jest.spyOn(global, "fetch").mockResolvedValueOnce(new Response('{"status":"success","data":{"code":1234567890}}'));
  await enterPin(PIN);
  await screen.findByText("Kode anda telah kedaluwarsa");
  screen.getByText("Perbarui Kode");
});

test("whose phone takes a new code for an old one hears that its clock is wrong", async () => {
  await openCode();
  const data = { code: 1234567890, expired_on: "24-12-2020 08:00:00" };
  jest.spyOn(global, "fetch").mockResolvedValueOnce(Response.json({ status: "success", data }));
  await enterPin(PIN);
  await screen.findByText("Tanggal dan jam ponsel Anda tidak tepat. Harap sesuaikan, lalu perbarui kode.");
  screen.getByText("Perbarui Kode");
});

test.each(["lose", "crash", "empty"] as const)("after a reply of the kind %p it says so and closes", async (kind) => {
  await openCode();
  if (kind !== "empty") next("POST", "/otp", kind);
  else jest.spyOn(global, "fetch").mockResolvedValueOnce(new Response('{"status":"success","data":{}}'));
  await enterPin(PIN);
  await screen.findByText("Kode pembayaran tidak dapat dibuat.");
  await gone("Tunjukkan salah satu kode di bawah ini kepada kasir untuk menyelesaikan pembayaran Anda.");
  screen.getByText("Bayar di Kasir");
});

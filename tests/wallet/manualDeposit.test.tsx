import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import * as ImagePicker from "expo-image-picker";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { places } from "../../src/features/wallet/deposit/guides/places";
import { account, methods, prefix } from "../../src/features/wallet/deposit/manual/methods";
import { press } from "../showScreen";
import { showWallet } from "./showWallet";

const siti = "0812 0000 0201";

afterEach(() => jest.restoreAllMocks());

it("leads through the steps, with what is to be typed there", async () => {
  showWallet(siti, "CashinManual");
  await press("Mobile Banking");
  await screen.findByText("9.");
  expect(screen.getAllByRole("button", { name: `Salin ${account}` })).toHaveLength(2);
  fireEvent.press(screen.getByRole("button", { name: `Salin ${prefix}` }));
  await screen.findByText("Kode Keterang berhasil di copy");
  expect(methods.map(({ steps }) => steps.length)).toEqual([8, 10, 9]);
});

it("reports a transfer once, then leads home; the report waits in its list", async () => {
  const pick = jest
    .spyOn(ImagePicker, "launchImageLibraryAsync")
    .mockResolvedValue({ canceled: false, assets: [{ uri: "file:///receipt.jpg", width: 1, height: 1 }] });
  showWallet(siti, "CashinManual");
  await press("ATM");
  await press("Laporkan Setoran");
  const send = () => screen.getByRole("button", { name: "Kirim Laporan" });
  fireEvent.changeText(await screen.findByLabelText("No Rekening Pengirim"), "123456");
  fireEvent.changeText(screen.getByLabelText("Nominal Setoran"), "6.499");
  fireEvent.press(screen.getByRole("checkbox"));
  fireEvent.press(screen.getByRole("button", { name: "Upload Bukti Transaksi" }));
  const evidence = await screen.findByRole("button", { name: "Upload Bukti Transaksi, terisi" });
  expect(send()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText("Nominal Setoran"), "106.500");
  expect(send()).toBeEnabled();

  pick.mockResolvedValueOnce({ canceled: true, assets: null });
  await act(async () => fireEvent.press(evidence));
  await waitFor(() => expect(evidence).toBeEnabled());
  expect(send()).toBeEnabled();

  next("POST", "cashin/manual", "refuse", "Rekening tidak dikenal.");
  fireEvent.press(send());
  await screen.findByText("Rekening tidak dikenal.");
  const button = send();
  act(() => {
    for (let tap = 0; tap < 10; tap++) fireEvent.press(button);
  });
  await screen.findByText(/^Laporan berhasil dikirim/);
  expect(send()).toBeDisabled();
  await press("Belum Diverifikasi");
  await screen.findByText("Rp 106.500");
  expect(db.reports).toHaveLength(1);
});

it("explains every way to pay", async () => {
  const lengths = Object.values(places).map((all) => all.map(({ steps }) => steps.length));
  expect(lengths).toEqual([
    [8, 9, 8, 9, 6, 7],
    [7, 8, 11, 8, 8, 8],
    [8, 9, 9, 8, 8, 8],
    [2, 4],
  ]);
  showWallet(siti, "CaraCashin");
  await press("Setor Tunai");
  await press("Kantor Yayasan Dunavi");
  await screen.findByText("Kunjungi kantor PP. Baitul Vanora, Sendangraya.");
});

it("explains the scan of a code at once", async () => {
  showWallet(siti, "CaraCashin");
  await press("QR Scan");
  await screen.findByText(/^Pindai kode QR yang tampil di aplikasi Dunavi/);
});

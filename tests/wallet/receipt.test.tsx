import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import Sheet from "react-native-share";
import { captureRef } from "react-native-view-shot";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { showFailure, toasts } from "../../src/core/messages";
import { navigate } from "../../src/core/navigation";
import { refresh } from "../../src/core/queries";
import { getTransactionStatus } from "../../src/features/wallet";
import { getFormatedData } from "../../src/features/wallet/receipt/description";
import { wait } from "../../src/helpers/dates";
import { press } from "../showScreen";
import { showWallet } from "./showWallet";

const siti = "0812 0000 0201";
const movement = {
  id: 1,
  created_on: "2026-03-02 08:09:10",
  trx_remarks: "Belanja",
  trx_code: "TRX1",
  credit: "0.00",
  debit: "25000.00",
  ending_balance: "1.00",
};
const show = (data: object) => showWallet(siti, "Detail Transaksi", { params: { data } });

it.each([
  [1, undefined, "Menunggu Proses"],
  [2, "00", "Sukses"],
  [2, "05", "Dalam Proses"],
  [3, "00", "Gagal"],
  [4, undefined, "Sukses"],
  [5, undefined, "Gagal"],
  ["3", undefined, "Gagal"],
  [undefined, undefined, "Selesai"],
])("calls level %p with the provider's %p %s", (level, provider, remark) =>
  expect(getTransactionStatus(level, provider).remark).toBe(remark),
);

it.each([
  ["Belanja", "Belanja", undefined],
  ["Belanja. Daftar Barang: Gula:2:30000,Teh:1: 5000", "Belanja", ["Gula 2 15000", "Teh 1 5000"]],
  [". Daftar Barang: Gula:2:30000", "", ["Gula 2 15000"]],
  [null, "", undefined],
])("takes %p apart", (text, title, goods) => {
  const found = getFormatedData(text);
  expect(found.title).toBe(title);
  expect(found.products?.map(({ name, qty, price }) => `${name} ${qty} ${price}`)).toEqual(goods);
});

it.each([
  ["a debit", movement, "- Rp 25.000", "crimson"],
  ["a credit", { ...movement, credit: "150000.00", debit: "0.00" }, "Rp 150.000", "#454545"],
  ["a transfer's answer", { trx_code: "TRX2", trx_value: 25000 }, "Rp 25.000", "crimson"],
])("shows the amount of %s, without a word about the look-up that finds nothing", async (_, data, amount, color) => {
  show(data);
  await waitFor(() => expect(screen.getByText(amount)).toHaveStyle({ color }));
  await screen.findByText("Selesai");
  await act(() => new Promise((done) => setTimeout(done, 600)));
  expect(screen.queryByText("Transaksi tidak ditemukan.")).not.toBeOnTheScreen();
});

it("completes a bill payment from its own record, and tells customer service of it", async () => {
  const purchase = { trx_code: "TRX1", token_code: "1234 5678", status_level: 2, trx_remarks: null, user: 1, asked: 0 };
  db.purchases.set("TRX1", purchase);
  show(movement);
  await screen.findByText("Dalam Proses");
  screen.getByText("1234 5678");
  screen.getByText("Belanja");
  screen.getByText("- Rp 25.000");
  expect(screen.queryByText("SN:")).not.toBeOnTheScreen();

  await press("Lapor CS");
  await screen.findByText("Hubungi Kami");
});

it("says so when the record can't be read, but not in the place of a payment's warning", async () => {
  next("GET", "/transaction", "break");
  showFailure("Transaksi mungkin sudah berhasil.");
  show(movement);
  await act(() => wait(1000));
  expect(screen.queryByText(/Sistem sedang dalam gangguan/)).toBeNull();
  act(toasts.hide);
  next("GET", "/transaction", "break");
  act(() => refresh("trx_list_item"));
  await screen.findByText(/^Sistem sedang dalam gangguan/);

  act(toasts.hide);
  next("GET", "/transaction", "break");
  act(() => refresh("trx_list_item"));
  act(() => navigate("main"));
  await screen.findByText(/^Detail Mutasi: Sistem sedang dalam gangguan/);
});

it("copies a value, and shares the receipt without its icons", async () => {
  show(movement);
  const copy = { name: "Salin Kode Transaksi" };
  fireEvent.press(await screen.findByRole("button", copy));
  await screen.findByText("Kode Transaksi tersalin!");

  let iconsInPicture = true;
  jest.mocked(captureRef).mockImplementationOnce(async () => {
    iconsInPicture = !!screen.queryByRole("button", copy);
    return "file:///receipt.jpg";
  });
  await press("Bagikan");
  await waitFor(() =>
    expect(Sheet.open).toHaveBeenCalledWith(
      expect.objectContaining({ url: "file:///receipt.jpg", title: "Dunavi QR Code" }),
    ),
  );
  expect(iconsInPicture).toBe(false);
  await screen.findByRole("button", copy);
});

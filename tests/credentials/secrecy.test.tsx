import { screen, waitFor } from "@testing-library/react-native";
import { db } from "../../backend/state";
import { watchSecrets } from "../secrets";
import { press, showSecurity, type } from "./showSecurity";

const PIN = "739154";

test("a PIN that is created and changed is found in no storage, address, log or cache", async () => {
  const search = watchSecrets();
  const account = () => db.accounts.find(({ name }) => name === "Nur Aini");
  await showSecurity("0812 0000 0212");
  await press("Buat PIN");
  await press("Lanjut");
  await press("Buat PIN Sekarang");
  await type("PIN Baru", PIN);
  await type("Konfirmasi PIN Baru", PIN);
  search(PIN);
  await press("Buat");
  await screen.findByText("Pembuatan PIN berhasil.");
  expect(account()?.pin).toBe(PIN);
  search(PIN);
  await waitFor(() => expect(screen.queryByText("Buat PIN Dompa")).not.toBeOnTheScreen());

  await press("Ubah PIN");
  await type("PIN Lama", PIN);
  await type("PIN Baru", "246810");
  await type("Konfirmasi PIN Baru", "246810");
  await press("Ubah");
  await screen.findByText("Penggantian PIN berhasil.");
  expect(account()?.pin).toBe("246810");
  await new Promise((done) => setTimeout(done, 300)); // the store saves its state a moment after a change
  search(PIN);
});

import { screen, waitFor } from "@testing-library/react-native";
import { db } from "../../backend/state";
import { navigationRef } from "../../src/core/navigation";
import { queryClient } from "../../src/core/queries";
import { store } from "../../src/core/store";
import { storage } from "../../src/device/storage";
import { vault } from "../../src/device/vault";
import { leaveSecurity, press, showSecurity, type } from "./showSecurity";

afterEach(leaveSecurity);

const PIN = "739154";
const levels = ["log", "info", "warn", "error", "debug"] as const;

test("a PIN that is created and changed is found in no storage, address, log or cache", async () => {
  const written = levels.map((level) => jest.spyOn(console, level).mockImplementation());
  const kept = [jest.spyOn(storage, "setItem"), jest.spyOn(vault, "set")];
  const requests = jest.spyOn(global, "fetch");
  const account = () => db.accounts.find(({ phone }) => phone === "6281200000212");
  const caches = () => [
    queryClient.getQueryCache().getAll(),
    queryClient.getMutationCache().getAll(),
    store.getState(),
    navigationRef.getRootState(),
  ];
  const search = () => {
    const addresses = requests.mock.calls.map(([address, init]) => [address, init?.headers]);
    const seen = new Set<unknown>();
    const all = [addresses, caches(), ...[...written, ...kept].map(({ mock }) => mock.calls)];
    const text = JSON.stringify(all, (_, value) => {
      if (typeof value !== "object" || value === null) return value;
      if (seen.has(value)) return undefined;
      seen.add(value);
      return value instanceof Error ? value.stack : value;
    });
    expect(text).toContain("status");
    expect(text).not.toContain(PIN);
  };

  await showSecurity("0812 0000 0212");
  await press("Buat PIN");
  await press("Lanjut");
  await press("Buat PIN Sekarang");
  await type("PIN Baru", PIN);
  await type("Konfirmasi PIN Baru", PIN);
  search();
  await press("Buat");
  await screen.findByText("Pembuatan PIN berhasil.");
  expect(account()?.pin).toBe(PIN);
  search();
  await waitFor(() => expect(screen.queryByText("Buat PIN Dompa")).toBeNull());

  await press("Ubah PIN");
  await type("PIN Lama", PIN);
  await type("PIN Baru", "246810");
  await type("Konfirmasi PIN Baru", "246810");
  await press("Ubah");
  await screen.findByText("Penggantian PIN berhasil.");
  expect(account()?.pin).toBe("246810");
  await waitFor(() => expect(store.getState().main.user?.account_pin).toBe(1));
  await new Promise((done) => setTimeout(done, 300)); // what is saved, is saved a moment later
  search();
});

import { navigationRef } from "../src/core/navigation";
import { queryClient } from "../src/core/queries";
import { store } from "../src/core/store";
import { storage } from "../src/device/storage";
import { vault } from "../src/device/vault";

const levels = ["log", "info", "warn", "error", "debug"] as const;

/**
 * Records from now on what is written to logs, storages, addresses and headers. The function that it returns fails if a
 * secret is found there, in the state or in a cache.
 */
export function watchSecrets(): (secret: string) => void {
  const written = levels.map((level) => jest.spyOn(console, level).mockImplementation());
  const kept = [jest.spyOn(storage, "setItem"), jest.spyOn(vault, "set")];
  const requests = jest.spyOn(global, "fetch");
  return (secret) => {
    const places = {
      addresses: requests.mock.calls.map(([address, init]) => [address, init?.headers]),
      written: [...written, ...kept].map(({ mock }) => mock.calls),
      reads: queryClient.getQueryCache().getAll(),
      changes: queryClient.getMutationCache().getAll(),
      state: store.getState(),
      routes: navigationRef.getRootState(),
    };
    const seen = new Set<unknown>();
    const text = JSON.stringify(places, (_, value) => {
      if (typeof value !== "object" || value === null) return value;
      if (seen.has(value)) return undefined;
      seen.add(value);
      return value instanceof Error ? value.stack : value;
    });
    if (text.includes(secret)) throw new Error(`The secret stands in ${text.slice(text.indexOf(secret) - 200)}`);
  };
}

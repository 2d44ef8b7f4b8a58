import { vault } from "../device/vault";

const [tokenKey, ownerKey] = ["session", "session_owner"];
let last: Promise<unknown> = Promise.resolve();

/** One after the other, so that the last change is what stays. */
const inTurn = (change: () => Promise<unknown>): Promise<unknown> => {
  last = last.then(change).catch((error) => console.warn("[session]", error));
  return last;
};

/**
 * The sign-in's token lies in the device's protected storage, apart from the saved state. Either may be written without
 * the other, on a full phone, so the token's owner lies beside it.
 */
export const readSession = (): Promise<{ token: string | null; owner: string | null }> =>
  Promise.all([vault.get(tokenKey), vault.get(ownerKey)]).then(
    ([token, owner]) => ({ token, owner }),
    () => ({ token: null, owner: null }),
  );

export const forgetSession = () =>
  inTurn(async () => {
    await vault.remove(tokenKey);
    await vault.remove(ownerKey);
  });

export const keepSession = (token: string, owner: string) =>
  inTurn(async () => {
    await vault.remove(tokenKey);
    await vault.set(ownerKey, owner);
    await vault.set(tokenKey, token);
  });

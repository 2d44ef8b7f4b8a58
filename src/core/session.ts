import { vault } from "../device/vault";

const [tokenKey, ownerKey] = ["session", "session_owner"];
let last: Promise<unknown> = Promise.resolve();

/** Makes the changes one after the other, so that the last one is what stays. */
const inTurn = (change: () => Promise<unknown>): Promise<unknown> => {
  last = last.then(change).catch((error) => console.warn("[session]", error));
  return last;
};

/**
 * Reads the session's token from the device's protected storage, and the id of the user whose token it is. The user's
 * record is saved elsewhere. A full phone may have saved only one of the two, so the id tells whether they belong
 * together.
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

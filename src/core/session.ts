import { vault } from "../device/vault";

const key = "session";
let last: Promise<unknown> = Promise.resolve();

/** One after the other, so that the last change is what stays. */
const inTurn = (change: () => Promise<unknown>): Promise<unknown> => {
  last = last.then(change).catch((error) => console.warn("[session]", error));
  return last;
};

/** The sign-in's token lies in the device's protected storage, apart from the saved state. */
export const readSession = (): Promise<string | null> => vault.get(key).catch(() => null);
export const forgetSession = () => inTurn(() => vault.remove(key));
export const keepSession = (token: string | undefined) =>
  token ? inTurn(() => vault.set(key, token)) : forgetSession();

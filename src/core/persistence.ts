import { storage } from "../device/storage";
import { vault } from "../device/vault";

type Slices = Record<string, object>;

/** Gives a function to call after each change. It saves the state a moment later, once for several quick changes. */
export function saveLater<State>(read: () => State, save: (state: State) => Promise<unknown>, wait = 200) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve<unknown>(undefined);
  return () => {
    if (timer) return;
    timer = setTimeout(() => {
      timer = undefined;
      writing = writing.then(() => save(read())).catch((error) => console.warn("[save]", error));
    }, wait);
  };
}

/** The saved slices. Empty if there are none, or if they can't be read. */
export async function readSlices(key: string): Promise<Slices> {
  try {
    const text = (vault.ofTab && (await vault.get(key))) || (await storage.getItem(key));
    const saved = JSON.parse(text ?? "{}");
    return saved && typeof saved === "object" ? saved : {};
  } catch (error) {
    console.warn("[restore]", error);
    return {};
  }
}

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : value === null ? "nothing" : typeof value);
const fits = (value: unknown, start: unknown) => start === undefined || kindOf(value) === kindOf(start);

/**
 * Lays each saved slice over its starting state, field by field. A field keeps its starting value if nothing was saved
 * for it, as when this version has added it, or if the saved value is of another type, as when the save is damaged.
 */
export const overlay = <State extends object>(start: State, saved: Slices): State =>
  Object.fromEntries(
    Object.entries(start).map(([name, slice]: [string, Record<string, unknown>]) => {
      const kept = kindOf(saved[name]) === "object" ? Object.entries(saved[name] as object) : [];
      return [name, { ...slice, ...Object.fromEntries(kept.filter(([field, value]) => fits(value, slice[field]))) }];
    }),
  ) as State;

import { storage } from "../device/storage";
import { vault } from "../device/vault";

type Slices = Record<string, object>;

/** Calls `save` soon after a change; of several quick changes only the last state is written. */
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

/** The saved slices; nothing when there are none or they can't be read. */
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
 * Each saved slice laid field by field over its starting state, so that a field new to this version keeps its start. So
 * does one whose saved value is of another kind: a single broken field costs nothing but itself.
 */
export const overlay = <State extends object>(start: State, saved: Slices): State =>
  Object.fromEntries(
    Object.entries(start).map(([name, slice]: [string, Record<string, unknown>]) => {
      const kept = kindOf(saved[name]) === "object" ? Object.entries(saved[name] as object) : [];
      return [name, { ...slice, ...Object.fromEntries(kept.filter(([field, value]) => fits(value, slice[field]))) }];
    }),
  ) as State;

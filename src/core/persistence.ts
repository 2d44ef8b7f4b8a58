import { storage } from "../device/storage";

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
    const saved = JSON.parse((await storage.getItem(key)) ?? "{}");
    return saved && typeof saved === "object" ? saved : {};
  } catch (error) {
    console.warn("[restore]", error);
    return {};
  }
}

/** Each saved slice laid field by field over its starting state, so that a field new to this version keeps its start. */
export const overlay = <State extends object>(start: State, saved: Slices): State =>
  Object.fromEntries(
    Object.entries(start).map(([name, slice]) => {
      const kept = saved[name];
      return [name, kept && typeof kept === "object" && !Array.isArray(kept) ? { ...slice, ...kept } : slice];
    }),
  ) as State;

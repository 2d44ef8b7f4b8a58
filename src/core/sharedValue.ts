import { useSyncExternalStore } from "react";

/** A value that several components follow, and that nobody saves: it lasts until the application closes. */
export function sharedValue<Value>(value: Value) {
  let now = value;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const get = () => now;
  return {
    get,
    set: (next: Value) => {
      now = next;
      for (const listener of listeners) listener();
    },
    use: () => useSyncExternalStore(subscribe, get),
  };
}

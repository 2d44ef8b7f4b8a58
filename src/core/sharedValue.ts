import { useSyncExternalStore } from "react";

/** A value that lies outside the components, for as long as the application runs, and that several of them follow. */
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

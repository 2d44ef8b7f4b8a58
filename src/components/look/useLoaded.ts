import { useEffect, useState } from "react";

const loaded = new Map<() => Promise<unknown>, unknown>();

/** Loads a heavy module when it is first used. Until then it is undefined. Give the same `load` function each time. */
export function useLoaded<Module>(load: () => Promise<Module>): Module | undefined {
  const [, redraw] = useState(false);
  useEffect(() => {
    if (loaded.has(load)) return;
    let shown = true;
    load().then(
      (module) => {
        loaded.set(load, module);
        if (shown) redraw(true);
      },
      () => {}, // The next component that uses the module tries again.
    );
    return () => {
      shown = false;
    };
  }, [load]);
  return loaded.get(load) as Module | undefined;
}

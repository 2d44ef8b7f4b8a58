import { useEffect, useState } from "react";

const loaded = new Map<() => Promise<unknown>, unknown>();

/** A heavy module, which loads with its first use; nothing until it is there. `load` is one function for all its uses. */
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
      () => {}, // tried again with the next use
    );
    return () => {
      shown = false;
    };
  }, [load]);
  return loaded.get(load) as Module | undefined;
}

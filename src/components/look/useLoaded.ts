import { useEffect, useState } from "react";
import { tellUnopened } from "../../core/tellUnopened";
import { isReplaced } from "../../device/scripts";

const loaded = new Map<() => Promise<unknown>, unknown>();
/** How long to wait, in milliseconds, before a module that didn't load is tried again. */
const PAUSE = 3000;

/**
 * Loads a heavy module when it is first used, with as many tries as it takes. Until then it is undefined. Give the same
 * `load` function each time.
 */
export function useLoaded<Module>(load: () => Promise<Module>): Module | undefined {
  const [, redraw] = useState(false);
  useEffect(() => {
    if (loaded.has(load)) return;
    let shown = true;
    const attempt = () =>
      load().then(
        (module) => {
          loaded.set(load, module);
          if (shown) redraw(true);
        },
        () => {
          if (!shown) return;
          // What a new release has replaced never comes back. More tries would only show the same message for ever.
          if (isReplaced()) tellUnopened();
          else setTimeout(() => shown && attempt(), PAUSE);
        },
      );
    attempt();
    return () => {
      shown = false;
    };
  }, [load]);
  return loaded.get(load) as Module | undefined;
}

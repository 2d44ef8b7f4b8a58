import { useRef, useState } from "react";

/** Runs one task at a time, and tells whether a task runs. A call meanwhile, such as a second tap, does nothing. */
export function useTask() {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const run = async (task: () => Promise<void>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    await task().finally(() => {
      running.current = false;
      setBusy(false);
    });
  };
  return [run, busy] as const;
}

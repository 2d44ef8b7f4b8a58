import { useRef } from "react";
import { userNow } from "./request";

/** Runs tasks one after another, so that the last one counts. None runs for somebody who has left meanwhile. */
export function useTurns() {
  const last = useRef<Promise<unknown>>(Promise.resolve());
  return useRef((task: () => Promise<unknown>) => {
    const asker = userNow();
    last.current = last.current.then(() => (userNow() === asker ? task() : undefined));
  }).current;
}

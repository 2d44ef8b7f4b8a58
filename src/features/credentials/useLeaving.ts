import { useEffect, useRef, useState } from "react";

/** Leaves a screen `wait` milliseconds after its work is done, unless the user has left it by then. */
export function useLeaving(leave: () => void, wait = 0) {
  const [leaving, setLeaving] = useState(false);
  const latest = useRef(leave);
  latest.current = leave;
  useEffect(() => {
    if (!leaving) return;
    if (!wait) return latest.current();
    const timer = setTimeout(() => latest.current(), wait);
    return () => clearTimeout(timer);
  }, [leaving, wait]);
  return [leaving, () => setLeaving(true)] as const;
}

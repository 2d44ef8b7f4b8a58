import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

/** What the time says. The clock is read every second while the screen is seen, which draws anew when that changes. */
export function useClock<Reading extends string | number>(read: (now: Date) => Reading): Reading {
  const seen = useIsFocused();
  const latest = useRef(read);
  latest.current = read;
  const [, setReading] = useState<Reading>();
  useEffect(() => {
    if (!seen) return;
    const timer = setInterval(() => setReading(latest.current(new Date())), 1000);
    return () => clearInterval(timer);
  }, [seen]);
  return read(new Date());
}

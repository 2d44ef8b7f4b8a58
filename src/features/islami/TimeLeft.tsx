import { useIsFocused } from "@react-navigation/native";
import { type ComponentProps, useEffect, useReducer } from "react";
import { Text } from "../../core/theme";
import { countdown } from "./nextPrayer";

/** The time left until a prayer, anew every second while its screen is seen. */
export function TimeLeft({ at, ...text }: ComponentProps<typeof Text> & { at: Date }) {
  const seen = useIsFocused();
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    if (!seen) return;
    const timer = setInterval(redraw, 1000);
    return () => clearInterval(timer);
  }, [seen]);
  return <Text {...text}>{countdown(at, new Date())}</Text>;
}

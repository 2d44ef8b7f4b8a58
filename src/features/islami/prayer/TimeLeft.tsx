import type { ComponentProps } from "react";
import { Text } from "../../../core/theme";
import { countdown } from "./nextPrayer";
import { useClock } from "./useClock";

/** The time left until a prayer, anew every second while its screen is seen. */
export const TimeLeft = ({ at, ...text }: ComponentProps<typeof Text> & { at: Date }) => (
  <Text {...text}>{useClock((now) => countdown(at, now))}</Text>
);

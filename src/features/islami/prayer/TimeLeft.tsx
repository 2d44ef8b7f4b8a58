import type { ComponentProps } from "react";
import { Text } from "../../../core/theme";
import { useClock } from "../../../core/useClock";
import { countdown } from "./nextPrayer";

/** The time left until a prayer. It counts down while the screen is in view. */
export const TimeLeft = ({ at, ...text }: ComponentProps<typeof Text> & { at: Date }) => (
  <Text {...text}>{useClock((now) => countdown(at, now))}</Text>
);

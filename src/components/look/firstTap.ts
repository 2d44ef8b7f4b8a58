import type { GestureResponderEvent } from "react-native";

/**
 * A tap at the same point within this time, in milliseconds, is a second tap. With 500 ms, teachers who mark a class
 * quickly would lose taps.
 */
const SOON = 400;

/** The last tap that has counted. */
let last = { time: 0, x: 0, y: 0, repeats: false };

/**
 * Gives the `onPress` of something that the user can tap, without quick second taps. Many people tap everything twice.
 * The second tap would press what the first one has just opened, or undo what that has done. Only buttons that `repeats`
 * marks, such as "+" or a digit, count each tap, unless the first one was on another kind of button.
 */
export function firstTap(press?: ((event: GestureResponderEvent) => void) | null, repeats = false) {
  if (!press) return undefined;
  return (event: GestureResponderEvent) => {
    // A press by a key or a screen reader has no place, and always counts.
    if (event?.nativeEvent?.pageY) {
      // Clicks in browsers have no `timestamp`.
      const { pageX: x, pageY: y, timestamp: time = event.timeStamp } = event.nativeEvent;
      const isSecond = time - last.time < SOON && Math.hypot(x - last.x, y - last.y) < 24;
      if (isSecond && !(repeats && last.repeats)) return;
      last = { time, x, y, repeats };
    }
    press(event);
  };
}

import { useId } from "react";
import type { GestureResponderEvent } from "react-native";

/** The last tap that has pressed something: what it has pressed, how that looked, when, and where. */
let last = { id: "", look: "", time: 0, x: 0, y: 0 };

/**
 * The texts, numbers and switches in a button's properties, and in those of the elements in it. Other objects are left
 * out: they may be large, or contain themselves.
 */
const lookOf = (props?: object) =>
  JSON.stringify(props, (name, value) => {
    const isElement = /^(props|children|\d*)$/.test(name);
    return isElement || typeof value !== "object" ? value : undefined;
  });

function isStray(id: string, props?: object, event?: GestureResponderEvent): boolean {
  // A press by a key or a screen reader has no place.
  if (!event?.nativeEvent?.pageY) return false;
  // Clicks in browsers have no `timestamp`.
  const { pageX: x, pageY: y, timestamp: time = event.timeStamp } = event.nativeEvent;
  const look = lookOf(props);
  const isSecond = time - last.time < 400 && Math.hypot(x - last.x, y - last.y) < 24;
  if (isSecond && (id !== last.id || look !== last.look)) return true;
  last = { id, look, time, x, y };
  return false;
}

/**
 * Gives the `onPress` of something that the user can tap. Many people tap everything twice. So a quick second tap at the
 * same point only counts if it finds the same thing, looking as it did before, which its `props` tell. Otherwise it would
 * press what the first one has just opened, or undo what that has done.
 */
export function useOnPress(press?: ((event: GestureResponderEvent) => void) | null, props?: object) {
  const id = useId();
  return press ? (event: GestureResponderEvent) => void (isStray(id, props, event) || press(event)) : undefined;
}

import { useCallback, useState } from "react";
import { Keyboard } from "react-native";
import { useKeyboardChange } from "../page/useKeyboardChange";

const heightNow = () => Keyboard.metrics()?.height ?? 0;

/** How much of the screen's lower end the keyboard covers. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(heightNow);
  useKeyboardChange(useCallback(() => setHeight(heightNow()), []));
  return height;
}

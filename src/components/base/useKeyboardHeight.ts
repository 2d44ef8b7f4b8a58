import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

const heightNow = () => Keyboard.metrics()?.height ?? 0;

/** How much of the screen's lower end the keyboard covers. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(heightNow);
  useEffect(() => {
    const events = ["keyboardDidShow", "keyboardDidHide"] as const;
    const subscriptions = events.map((event) => Keyboard.addListener(event, () => setHeight(heightNow())));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
}

import { useEffect } from "react";
import { Keyboard } from "react-native";

/** Calls `tell` whenever the keyboard has opened or closed. */
export function useKeyboardChange(tell: () => void): void {
  useEffect(() => {
    const events = ["keyboardDidShow", "keyboardDidHide"] as const;
    const subscriptions = events.map((event) => Keyboard.addListener(event, tell));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [tell]);
}

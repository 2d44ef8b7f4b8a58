import { Vibration } from "react-native";

/** Vibrates when a card was read, for a user who doesn't look at the screen. */
export const signal = () => Vibration.vibrate(400);

export const endSignal = () => Vibration.cancel();

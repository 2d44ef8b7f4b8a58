import { Vibration } from "react-native";

/** Tells somebody who isn't looking that something was read. */
export const signal = () => Vibration.vibrate(400);

export const endSignal = () => Vibration.cancel();

import { Asset } from "expo-asset";
import { Vibration } from "react-native";
import sound from "./sounds/qr.wav";

/** Tells somebody who isn't looking that something was read. A page that was never tapped stays silent. */
export function signal() {
  new Audio(Asset.fromModule(sound).uri).play().catch(() => {});
  Vibration.vibrate(400);
}

export const endSignal = () => Vibration.cancel();

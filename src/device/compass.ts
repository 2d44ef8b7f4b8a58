import { Magnetometer } from "expo-sensors";

const INTERVAL = 10;

/** Tells, again and again, where the top of the phone points: degrees clockwise from north. Gives what ends it. */
export function followCompass(tell: (degrees: number) => void): () => void {
  Magnetometer.setUpdateInterval(INTERVAL);
  // The field points north, which lies straight ahead when all of it is in y.
  const reading = Magnetometer.addListener(({ x, y }) => tell(((Math.atan2(y, x) * 180) / Math.PI + 270) % 360));
  return () => reading.remove();
}

import { useEffect, useState } from "react";
import { followCompass } from "../../../device/compass";
import { lowPass, settle } from "./heading";

const steady = lowPass(0.2);
const PATIENCE = 2000;

/**
 * The direction in which the phone points, in whole degrees. If the compass sends nothing in the first two seconds, it
 * counts as missing until a reading comes.
 */
export function useHeading() {
  const [heading, setHeading] = useState(0);
  const [missing, setMissing] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setMissing(true), PATIENCE);
    const stop = followCompass((degrees) => {
      clearTimeout(timer);
      setMissing(false);
      const now = steady(degrees);
      setHeading((shown) => settle(shown, now));
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
  return { heading, missing };
}

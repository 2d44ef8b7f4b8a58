const KAABA = { lat: 21.422487, long: 39.826206 };

const radians = (degrees: number) => (degrees * Math.PI) / 180;
/** Brings an angle into the range from 0 to 360, without 360 itself. */
const onDial = (degrees: number) => ((degrees % 360) + 360) % 360;

/** The direction from a place to the Kaaba in Mecca, towards which Muslims pray. In degrees clockwise from north. */
export function bearing(lat: number, long: number): number {
  const [here, there, apart] = [radians(lat), radians(KAABA.lat), radians(KAABA.long - long)];
  const y = Math.sin(apart) * Math.cos(there);
  const x = Math.cos(here) * Math.sin(there) - Math.sin(here) * Math.cos(there) * Math.cos(apart);
  return onDial((Math.atan2(y, x) * 180) / Math.PI);
}

/** How many degrees one direction is away from another, by the shorter way. Negative if that is anticlockwise. */
const turn = (from: number, to: number) => onDial(to - from + 180) - 180;

/** Smooths the compass's readings, which tremble. `share` is the weight of each new reading, from 0 to 1. */
export function lowPass(share: number) {
  let smoothed: number | undefined;
  return (degrees: number): number => {
    smoothed = smoothed === undefined ? degrees : onDial(smoothed + share * turn(smoothed, degrees));
    return smoothed;
  };
}

/** The whole degree to show. A change by a single degree is ignored, so that the dial stands still. */
export function settle(shown: number, degrees: number): number {
  const now = Math.round(degrees) % 360;
  return Math.abs(turn(shown, now)) === 1 ? shown : now;
}

const KAABA = { lat: 21.422487, long: 39.826206 };

const radians = (degrees: number) => (degrees * Math.PI) / 180;
/** From 0 up to, and without, 360. */
const onDial = (degrees: number) => ((degrees % 360) + 360) % 360;

/** The way to the Kaaba from a place, in degrees clockwise from north. */
export function bearing(lat: number, long: number): number {
  const [here, there, apart] = [radians(lat), radians(KAABA.lat), radians(KAABA.long - long)];
  const y = Math.sin(apart) * Math.cos(there);
  const x = Math.cos(here) * Math.sin(there) - Math.sin(here) * Math.cos(there) * Math.cos(apart);
  return onDial((Math.atan2(y, x) * 180) / Math.PI);
}

/** The shorter way from one direction to another: negative when that is anticlockwise. */
const turn = (from: number, to: number) => onDial(to - from + 180) - 180;

/** Steadies a trembling direction: each new one counts by this share. */
export function lowPass(share: number) {
  let held: number | undefined;
  return (degrees: number): number => {
    held = held === undefined ? degrees : onDial(held + share * turn(held, degrees));
    return held;
  };
}

/** The whole degree to show; the dial doesn't move for a single one. */
export function settle(shown: number, degrees: number): number {
  const now = Math.round(degrees) % 360;
  return Math.abs(turn(shown, now)) === 1 ? shown : now;
}

import type { Position } from "./position";

/** A browser's errors have a `code` with the same meaning as on phones. */
export const readPosition = (_showDialog: boolean): Promise<Position> =>
  new Promise((resolve, reject) => {
    const done = ({ coords: { latitude, longitude } }: GeolocationPosition) =>
      resolve({ latitude, longitude, mocked: false });
    navigator.geolocation.getCurrentPosition(done, reject, { enableHighAccuracy: true, maximumAge: 0 });
  });

import type { Position } from "./position";

/** Fails with the browser's error, whose `code` has the same meaning. */
export const readPosition = (_showDialog: boolean): Promise<Position> =>
  new Promise((resolve, reject) => {
    const done = ({ coords: { latitude, longitude } }: GeolocationPosition) =>
      resolve({ latitude, longitude, mocked: false });
    navigator.geolocation.getCurrentPosition(done, reject, { enableHighAccuracy: true, maximumAge: 0 });
  });

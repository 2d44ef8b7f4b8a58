import { Accuracy, getCurrentPositionAsync } from "expo-location";

export interface Position {
  latitude: number;
  longitude: number;
  /** Whether another application has made up this position. */
  mocked: boolean;
}

/** The library's names of failures, with the codes that `getGeolocationErrorMessage` knows. */
const codes: Record<string, number | "none"> = {
  ERR_LOCATION_UNAUTHORIZED: 1,
  ERR_DENIED_FOREGROUND_LOCATION_PERMISSION: 1,
  ERR_CURRENT_LOCATION_IS_UNAVAILABLE: "none",
  ERR_LOCATION_UNAVAILABLE: 2,
  ERR_LOCATION_SETTINGS_UNSATISFIED: 5,
  ERR_LOCATION_SERVICES_DISABLED: 5,
};

/**
 * Reads the exact position, as it is now. With `showDialog` the phone may offer to switch on its location service. An
 * error has one of the `codes` above.
 */
export async function readPosition(showDialog: boolean): Promise<Position> {
  try {
    const options = { accuracy: Accuracy.High, timeInterval: 0, mayShowUserSettingsDialog: showDialog };
    const { coords, mocked = false } = await getCurrentPositionAsync(options);
    return { latitude: coords.latitude, longitude: coords.longitude, mocked };
  } catch (error) {
    throw Object.assign(error as Error, { code: codes[(error as { code?: string }).code ?? ""] });
  }
}

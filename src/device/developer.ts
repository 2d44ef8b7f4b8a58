import Constants from "expo-constants";

/** The machine that serves the application's script during development: on a phone "localhost" is the phone. */
export const developerHost = (): string => Constants.expoConfig?.hostUri?.split(":")[0] ?? "localhost";

import Constants from "expo-constants";

/** The address of the developer's machine. On a phone "localhost" would be the phone itself. */
export const developerHost = (): string => Constants.expoConfig?.hostUri?.split(":")[0] ?? "localhost";

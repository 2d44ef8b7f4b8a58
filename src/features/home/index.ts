export { useNextPrayer } from "./nextPrayer";
export type { Banner, CurrentPrayerTimes, PrayerKey } from "./requests";
export { currentPrayerTimes } from "./requests";
export { homeRoutes } from "./routes";

export { useNextPrayer } from "./nextPrayer";
export type { CurrentPrayerTimes, PrayerKey } from "./requests";
export { currentPrayerTimes } from "./requests";
export { WorshipMenu } from "./WorshipMenu";

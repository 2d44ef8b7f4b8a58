export { showDocument, showPicture } from "./attachments";
export { useNextPrayer } from "./nextPrayer";
export type { CurrentPrayerTimes, PrayerKey } from "./requests";
export { currentPrayerTimes } from "./requests";
export { TimeLeft } from "./TimeLeft";
export { WorshipMenu } from "./WorshipMenu";

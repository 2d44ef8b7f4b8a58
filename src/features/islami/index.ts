export { showDocument, showPicture } from "./attachments";
export { cityOf, prayerLabels } from "./labels";
export { useNextPrayer } from "./nextPrayer";
export { AyatItem } from "./quran/Ayat";
export type { CurrentPrayerTimes, PrayerKey, QuranChapter } from "./records";
export { chapterList, verseList } from "./requests";
export { TimeLeft } from "./TimeLeft";
export { useCurrentTimes } from "./useCurrentTimes";
export { WorshipMenu } from "./WorshipMenu";

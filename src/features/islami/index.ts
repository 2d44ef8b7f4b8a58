export { showDocument, showPicture } from "./attachments";
export { WorshipMenu } from "./home/WorshipMenu";
export { cityOf, prayerLabels } from "./prayer/labels";
export { useNextPrayer } from "./prayer/nextPrayer";
export { TimeLeft } from "./prayer/TimeLeft";
export { useCurrentTimes } from "./prayer/useCurrentTimes";
export { AyatItem } from "./quran/Ayat";
export type { CurrentPrayerTimes, QuranChapter } from "./records";
export { chapterList, verseList } from "./requests";

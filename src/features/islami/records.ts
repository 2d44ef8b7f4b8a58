/** The service's names for times of the day. Imsak comes shortly before the morning prayer: then a fast begins. */
export type PrayerKey = "imsak" | "fajr" | "sunrise" | "dzuhr" | "asr" | "sunset" | "maghrib" | "isha" | "midnight";

export interface CurrentPrayerTimes {
  /** Texts like "04:20", in the order of the day. */
  prayer_time?: { today: Partial<Record<PrayerKey, string>>; next_day?: { fajr?: string } };
  date?: { hijri?: { day: number | string; month?: { en?: string }; year: number | string } };
  /** The area's kind and its name, for example "KOTA SEMARANG". */
  geolocation?: { city_name?: string };
}

export type DailyPrayer = "Fajr" | "Sunrise" | "Dhuhr" | "Asr" | "Maghrib" | "Isha";

export interface PrayerCalendarDay {
  /** DD-MM-YYYY */
  gregorian?: { date: string } | null;
  /** Texts like "04:20". There may be a blank and more text after the time. */
  prayer_time: Partial<Record<DailyPrayer, string>>;
}

export interface QuranChapter {
  id: number;
  title_id: string;
  title_arabic: string;
  total_verses: number;
}

export interface QuranVerse {
  /** With marks for the rules of recitation, which `runsOf` reads. */
  arabic: string;
  verse_number: number;
  latin?: string;
  translation?: string;
}

/** A guide to an act of worship. `content` is HTML. */
export interface WorshipGuide {
  title: string;
  content: string;
}

/** A dhikr: words in remembrance of God, which are said daily. */
export type DhikrItem = WorshipGuide;

export interface WorshipCategory {
  worships: WorshipGuide[];
}

/** A doa: a prayer for an occasion, such as a journey. */
export interface DoaItem {
  id: number;
  name: string;
}

export interface DoaRecitation {
  arabic: string;
  latin: string;
  translation: string;
}

/** A hadith: a saying of the Prophet. */
export interface DailyHadith extends DoaRecitation {
  title: string;
}

export interface HadithBook {
  name: string;
  source: string;
}

export interface HadithEntry {
  number: number;
  arab: string;
  indonesia: string;
}

export interface QuoteImage {
  id: number;
  image: string;
}

export interface ExpertTopic {
  id: number;
  name: string;
}

export interface ExpertQuestion {
  id: number;
  title: string;
  description: string;
  thumbnail: string;
  learn_from_expert_topics?: { topic_id: number; topic_name: string }[];
  /** The ustadz who answers. */
  expert?: string;
  status?: string;
  answer?: string;
  answer_references?: string;
  inquirer_id: number;
}

export interface LibraryBook {
  id: number;
  title: string;
  author: string;
  cover: string;
  file: string;
  learning_material_topics?: { topic_name: string }[];
}

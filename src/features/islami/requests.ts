import type { Kept } from "../../core/copies";
import type { PageData } from "../../core/records";
import { type Call, getHeaders, path } from "../../core/request";
import type { ChannelEvent } from "../reading";
import { isNear, type Place, placeKey } from "./prayer/places";
import type {
  CurrentPrayerTimes,
  DailyHadith,
  DhikrItem,
  DoaItem,
  DoaRecitation,
  ExpertQuestion,
  ExpertTopic,
  HadithBook,
  HadithEntry,
  LibraryBook,
  PrayerCalendarDay,
  QuoteImage,
  QuranChapter,
  QuranVerse,
  WorshipCategory,
} from "./records";

/** A call whose reply the phone keeps, to show it without a connection. */
type KeptCall<Data> = Call<Data> & { kept: Kept };

/** For texts that each institution writes itself. The phone's copy is never shown for another institution. */
function ofInstitution(key: string): { keys: string | undefined; kept: Kept } {
  const institution = getHeaders()["X-App-ID"];
  return { keys: institution, kept: { key, about: institution } };
}

/** Today's prayer times at the phone's position, which the service finds in the request's headers. */
export const currentPrayerTimes = (): Call<CurrentPrayerTimes> => ({
  name: "current",
  endpoint: "endpointIslam",
  url: "calender/current",
  ofToday: true,
});

interface PrayerPlace extends Place {
  year: number;
}

/** The prayer times of a month, at one place. The phone keeps up to twelve months. */
export const prayerMonth = (month: number, place: PrayerPlace): KeptCall<PrayerCalendarDay[]> & { keys: string } => ({
  name: "prayer_month",
  endpoint: "endpointIslam",
  url: "calender",
  params: { year: place.year, month },
  addOnHeaders: { "X-Lat": String(place.lat), "X-Long": String(place.long) },
  keys: placeKey(place),
  kept: {
    key: `prayer-month-${month}`,
    about: place,
    fits: (about) => (about as PrayerPlace).year === place.year && isNear(about as PrayerPlace, place),
    trim: (days) =>
      (days as PrayerCalendarDay[]).map(({ gregorian, prayer_time }) => ({
        gregorian: { date: gregorian?.date },
        prayer_time,
      })),
  },
});

export const chapterList = (): KeptCall<QuranChapter[]> => ({
  name: "quran_chapters",
  endpoint: "endpointIslam",
  url: "quran/chapters",
  kept: { key: "surah-list" },
});

const VERSES_A_PAGE = 20;

const readFields = ({ arabic, verse_number, latin, translation }: QuranVerse) => ({
  arabic,
  verse_number,
  latin,
  translation,
});

/** The verses of a chapter. `length` says how many there are. */
export const verseList = (surah_id: number, length: number) => ({
  name: "verses",
  endpoint: "endpointIslam" as const,
  url: "quran/verses/v2",
  params: { surah_id },
  size: VERSES_A_PAGE,
  length,
  kept: (page: number): Kept<PageData<QuranVerse>> => ({
    key: `surah-${surah_id}-${page}`,
    trim: ({ items }) => ({ items: items.map(readFields) }),
  }),
});

export const dhikrList = (): KeptCall<DhikrItem[]> => ({
  name: "dhikr",
  endpoint: "endpointIslam",
  url: "dzikir/list",
  ...ofInstitution("dhikr-list"),
});

export const worshipList = (): KeptCall<WorshipCategory[]> => ({
  name: "worship",
  endpoint: "endpointIslam",
  url: "worship/list",
  ...ofInstitution("worship-list"),
});

export const doaList = (): KeptCall<DoaItem[]> => ({
  name: "doa",
  endpoint: "endpointIslam",
  url: "doa/list",
  kept: { key: "prayer" },
});

export const recitationList = (doa: number): KeptCall<DoaRecitation[]> => ({
  name: "doa_recitation",
  endpoint: "endpointIslam",
  url: path`doa/${doa}/recitation`,
  kept: { key: `prayerDetail-${doa}` },
});

export const dailyHadithList = (): KeptCall<DailyHadith[]> => ({
  name: "daily_hadith",
  endpoint: "endpointIslam",
  url: "hadith/daily/list",
  ...ofInstitution("hadith-daily"),
});

export const hadithBookList = (): KeptCall<HadithBook[]> => ({
  name: "hadith_books",
  endpoint: "endpointIslam",
  url: "hadith/book",
  ...ofInstitution("hadith-books"),
});

export const hadithList = (source: string): Call<PageData<HadithEntry>> => ({
  name: "hadith",
  endpoint: "endpointIslam",
  url: path`hadith/book/${source}`,
});

/** Pictures with a piece of advice each. */
export const quoteList = (): Call<PageData<QuoteImage>> => ({
  name: "nasihat",
  endpoint: "endpointIslam",
  url: "quotes/list",
});

/** The first of these pictures, for the home screen of "Islami". */
export const quotePreview = (): Call<PageData<QuoteImage>> => ({
  ...quoteList(),
  params: { pagination: true, page: 0, size: 9 },
});

export const talkPreview = (): Call<PageData<ChannelEvent>> => ({
  name: "tausiah",
  endpoint: "endpointIslam",
  url: "event/taushiah/list",
});

export const topicList = (): Call<ExpertTopic[]> => ({
  name: "topics",
  endpoint: "endpointAcademics",
  url: "library/experts/topics",
});

export const questionList = (): Call<PageData<ExpertQuestion>> => ({
  name: "questions",
  endpoint: "endpointAcademics",
  url: "library/experts",
});

/** What the question form sends. */
export interface Question {
  type: "islam";
  title: string;
  description: string;
  thumbnail: string;
  inquirer: { id: number; name: string };
  topics: ExpertTopic[];
}

/** Sends a new question. With an id, it changes the question that has this id. */
export const saveQuestion = (id?: number): Call<ExpertQuestion> => ({
  name: "save_question",
  endpoint: "endpointAcademics",
  method: "post",
  url: id ? path`library/experts/${id}` : "library/experts",
});

export const deleteQuestion = (id: number): Call => ({
  name: "delete_question",
  endpoint: "endpointAcademics",
  url: path`library/experts/${id}/delete`,
  needsData: true,
});

export const bookList = (): Call<PageData<LibraryBook>> => ({
  name: "library_books",
  endpoint: "endpointAcademics",
  url: "library",
});

import type { Call } from "../../core/request";

/** A promotion; a tap on its picture opens it as an article. */
export interface Banner {
  id: number | string;
  image: string;
  name: string;
  /** HTML. */
  description: string;
}

export type PrayerKey = "imsak" | "fajr" | "sunrise" | "dzuhr" | "asr" | "sunset" | "maghrib" | "isha" | "midnight";

export interface CurrentPrayerTimes {
  /** HH:MM, in the order of the day. */
  prayer_time?: { today: Partial<Record<PrayerKey, string>>; next_day?: { fajr?: string } };
  date?: { hijri?: { day: number | string; month?: { en?: string }; year: number | string } };
  /** The area's kind first, then its name: "KOTA SEMARANG". */
  geolocation?: { city_name?: string };
}

export const banners = (): Call<Banner[]> => ({ name: "banner_home", endpoint: "endpointIslam", url: "banner/list" });

/** The day's times where the phone is, which the request's headers tell. */
export const currentPrayerTimes = (): Call<CurrentPrayerTimes> => ({
  name: "current",
  endpoint: "endpointIslam",
  url: "calender/current",
});

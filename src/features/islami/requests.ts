import type { Call } from "../../core/request";

export type PrayerKey = "imsak" | "fajr" | "sunrise" | "dzuhr" | "asr" | "sunset" | "maghrib" | "isha" | "midnight";

export interface CurrentPrayerTimes {
  /** HH:MM, in the order of the day. */
  prayer_time?: { today: Partial<Record<PrayerKey, string>>; next_day?: { fajr?: string } };
  date?: { hijri?: { day: number | string; month?: { en?: string }; year: number | string } };
  /** The area's kind first, then its name: "KOTA SEMARANG". */
  geolocation?: { city_name?: string };
}

/** The day's times where the phone is, which the request's headers tell. */
export const currentPrayerTimes = (): Call<CurrentPrayerTimes> => ({
  name: "current",
  endpoint: "endpointIslam",
  url: "calender/current",
});

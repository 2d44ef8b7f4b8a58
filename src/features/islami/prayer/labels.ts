import { toSentenceCase } from "../../../helpers/text";
import type { CurrentPrayerTimes, PrayerKey } from "../records";

export const prayerLabels: Partial<Record<PrayerKey, string>> = {
  imsak: "Imsak",
  fajr: "Subuh",
  sunrise: "Terbit",
  dzuhr: "Dzuhur",
  asr: "Ashar",
  maghrib: "Maghrib",
  isha: "Isya",
};

/** The second word of the area's name: "Semarang" for "KOTA SEMARANG". */
export const cityOf = ({ geolocation }: CurrentPrayerTimes): string =>
  toSentenceCase(geolocation?.city_name?.split(" ")[1]).trim();

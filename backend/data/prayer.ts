import { hijriahMonthArr } from "../../src/helpers/dates";
import { toHijri } from "../../src/helpers/hijri";

/** Made-up prayer times at the institution, the same for every day. */
const schedule = {
  imsak: "04:20",
  fajr: "04:30",
  sunrise: "05:47",
  dzuhr: "11:44",
  asr: "15:03",
  sunset: "17:51",
  maghrib: "17:54",
  isha: "19:06",
  midnight: "23:11",
};

const INSTITUTION_LONGITUDE = 110.39;
const DAY = 24 * 60;
const JAKARTA_OFFSET = 7 * 60 * 60 * 1000;

/**
 * The prayer times at a longitude: 4 minutes earlier for each degree further east. Without a longitude, the
 * institution's times.
 */
function timesAt(long: string | undefined): typeof schedule {
  const earlier = Math.round((Number(long) ? Number(long) - INSTITUTION_LONGITUDE : 0) * 4);
  const moved = (time: string) => {
    const [hours = 0, minutes = 0] = time.split(":").map(Number);
    const at = (hours * 60 + minutes - earlier + DAY) % DAY;
    return [at / 60, at % 60].map((part) => String(Math.floor(part)).padStart(2, "0")).join(":");
  };
  return Object.fromEntries(Object.entries(schedule).map(([name, time]) => [name, moved(time)])) as typeof schedule;
}

/** The Islamic date and the prayer times of the day that it is in Western Indonesia at a moment. */
export function calendarDay(moment: Date, long?: string) {
  const local = new Date(moment.getTime() + JAKARTA_OFFSET);
  const { year, month, day } = toHijri(local);
  const today = timesAt(long);
  return {
    prayer_time: { today, next_day: { fajr: today.fajr } },
    date: {
      gregorian: local.toISOString().slice(0, 10),
      hijri: { day, month: { number: month, en: hijriahMonthArr[month] }, year },
    },
  };
}

/** The prayer times of each day of a month. January is 1. */
export function calendarMonth(year: number, month: number, long?: string) {
  const { fajr: Fajr, sunrise: Sunrise, dzuhr: Dhuhr, asr: Asr, maghrib: Maghrib, isha: Isha } = timesAt(long);
  const length = new Date(Date.UTC(year, month, 0)).getUTCDate();
  const two = (part: number) => String(part).padStart(2, "0");
  return Array.from({ length }, (_, day) => ({
    gregorian: { date: `${two(day + 1)}-${two(month)}-${year}` },
    prayer_time: { Fajr, Sunrise, Dhuhr, Asr, Maghrib, Isha },
  }));
}

import { hijriahMonthArr } from "../../src/helpers/dates";
import { toHijri } from "../../src/helpers/hijri";

/** One made-up schedule for every day, in the order of the day. */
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

const jakarta = 7 * 60 * 60 * 1000;

/** The Islamic calendar's entry of the day that a moment belongs to in Western Indonesia. */
export function calendarDay(moment: Date) {
  const local = new Date(moment.getTime() + jakarta);
  const { year, month, day } = toHijri(local);
  return {
    prayer_time: { today: schedule, next_day: { fajr: schedule.fajr } },
    date: {
      gregorian: local.toISOString().slice(0, 10),
      hijri: { day, month: { number: month, en: hijriahMonthArr[month] }, year },
    },
  };
}

import { act, renderHook } from "@testing-library/react-native";
import { countdown, nextPrayer, useNextPrayer } from "../../src/features/islami/prayer/nextPrayer";
import type { CurrentPrayerTimes } from "../../src/features/islami/records";

const record: CurrentPrayerTimes = {
  prayer_time: {
    today: {
      imsak: "04:10",
      fajr: "04:20",
      sunrise: "05:40",
      dzuhr: "11:50",
      asr: "15:10",
      sunset: "17:59",
      maghrib: "18:00",
      isha: "19:10",
      midnight: "23:40",
    },
    next_day: { fajr: "04:30" },
  },
};
const at = (day: number, time: string) => new Date(`2024-03-0${day}T${time}`);

// The record was loaded on the 5th.
it.each([
  ["before the first", at(5, "03:00:00"), "imsak", "- 01:10:00"],
  ["one second later", at(5, "03:00:01"), "imsak", "- 01:09:59"],
  ["a minute that has already begun", at(5, "11:50:20"), "dzuhr", "- 00:00:00"],
  ["that minute is over", at(5, "11:51:00"), "asr", "- 03:19:00"],
  ["sunset is no prayer", at(5, "17:58:30"), "maghrib", "- 00:01:30"],
  ["after the last", at(5, "20:00:00"), "fajr", "- 08:30:00"],
  ["a second before midnight", at(5, "23:59:59"), "fajr", "- 04:30:01"],
  ["at midnight", at(6, "00:00:00"), "fajr", "- 04:30:00"],
  ["woken on the next day", at(6, "09:00:00"), "dzuhr", "- 02:50:00"],
  ["woken days later, at night", at(8, "21:00:00"), "fajr", "- 07:30:00"],
])("chooses the next prayer: %s", (_, now, key, left) => {
  const next = nextPrayer(record, at(5, "03:00:00"), now);
  expect(next?.key).toBe(key);
  expect(next && countdown(next.at, now)).toBe(left);
});

it.each([
  ["moments that are no prayers", { timezone: "Asia/Jakarta", lastthird: "12:30" }, "15:10"],
  ["no time for one", { asr: null }, "18:00"],
  ["a dash for one", { asr: "-" }, "18:00"],
  ["more behind a time", { asr: "15:10 (WIB)" }, "15:10 (WIB)"],
])("a service that tells %s still leads to the next prayer", (_, sent, time) => {
  const today = { ...sent, ...record.prayer_time?.today, ...sent };
  const now = at(5, "12:00:00");
  const next = nextPrayer({ prayer_time: { today } } as CurrentPrayerTimes, now, now);
  expect(next?.time).toBe(time);
  expect(next && countdown(next.at, now)).toMatch(/^- 0\d:\d\d:00$/);
});

describe("the moment of a prayer", () => {
  const onTime = jest.fn();
  beforeEach(() => {
    onTime.mockClear();
    jest.useFakeTimers({ now: at(5, "11:49:57") });
  });
  afterEach(() => jest.useRealTimers());
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  it("is told once, and the next prayer follows", () => {
    const { result } = renderHook(() => useNextPrayer(record, onTime));
    expect(result.current).toMatchObject({ key: "dzuhr", at: at(5, "11:50:00") });
    pass(2);
    expect(onTime).not.toHaveBeenCalled();
    pass(1);
    expect(onTime).toHaveBeenCalledTimes(1);
    pass(60);
    expect(onTime).toHaveBeenCalledTimes(1);
    expect(result.current?.key).toBe("asr");
  });

  it("redraws nothing until then", () => {
    const draw = jest.fn(() => useNextPrayer(record));
    renderHook(draw);
    pass(1);
    draw.mockClear();
    pass(59);
    expect(draw).not.toHaveBeenCalled();
    pass(3);
    expect(draw).toHaveBeenCalled();
  });

  it.each([
    ["told late when the phone slept for minutes", "11:55:00", 1],
    ["not told after hours, when all is read anew anyway", "14:00:00", 0],
  ])("is %s", (_, woken, times) => {
    const { result } = renderHook(() => useNextPrayer(record, onTime));
    jest.setSystemTime(at(5, woken));
    pass(1);
    expect(onTime).toHaveBeenCalledTimes(times);
    expect(result.current).toMatchObject({ key: "asr", at: at(5, "15:10:00") });
  });

  it("is not told again by times that arrive within its minute", () => {
    const { rerender } = renderHook((times: CurrentPrayerTimes) => useNextPrayer(times, onTime), {
      initialProps: record,
    });
    pass(5);
    rerender({ ...record });
    pass(30);
    expect(onTime).toHaveBeenCalledTimes(1);
  });
});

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

/** A guardian's link to a student, with the account of the student's card. */
export interface StudentLink {
  id: number | string;
  account_student: number;
  account_holder: string;
  account_nis?: string;
  account_no?: string;
  account_institution?: string;
  account_school_id?: number;
  account_school_name?: string;
  account_school_level?: string;
  balance?: number | string;
  /** The school's word on the guardian: "waiting", "approved" or "rejected". */
  decision: string;
}

export const studentLinks = (): Call<StudentLink[]> => ({
  name: "santri",
  endpoint: "endpointGuardian",
  url: "students/balance/list",
});

/** Takes the student off the guardian's list. */
export const detachStudent = (student_id: number): Call => ({
  name: "detach_guardian",
  endpoint: "endpointGuardian",
  method: "patch",
  url: "students/detach_guardian",
  body: { student_id },
});

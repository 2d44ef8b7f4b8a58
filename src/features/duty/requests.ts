/** The dormitories' service, as their staff use it. Every list holds one's own records alone. */
import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { CateringRecord, LaundryCloth, LaundryRecord, ShuttleRun } from "./records";

const service = { endpoint: "endpointDormitory" } as const;
type Staff = number | undefined;

const own = (staff: Staff) => ({ search: "", staff_id: staff ?? "" });

/** Days are written as "YYYY-MM-DD". */
export const mealHistory = (staff: Staff, date: string): Call<PageData<CateringRecord>> => ({
  ...service,
  name: "catering_histories",
  url: "catering",
  params: { ...own(staff), date },
});

/** How far the meals of one day have come. */
export const mealsOf = (staff: Staff, date: string): Call<PageData<CateringRecord>> => ({
  ...mealHistory(staff, date),
  params: { ...own(staff), dormitory_id: "", date },
});

export const runHistory = (staff: Staff, date: string): Call<PageData<ShuttleRun>> => ({
  ...service,
  name: "shuttle_histories",
  url: "shuttle",
  params: { ...own(staff), date },
});

export const washingHistory = (
  staff: Staff,
  from: string,
  to: string,
  student?: number | string,
): Call<PageData<LaundryRecord>> => ({
  ...service,
  name: "laundry_histories",
  url: "laundry",
  params: { ...own(staff), from, to, student_id: student ?? "" },
});

/** Records a step of a meal, a run, or a garment's way through the laundry. */
export const newRecord = (url: "catering" | "shuttle" | "laundry"): Call => ({
  ...service,
  name: `new_${url}`,
  method: "post",
  url,
});

export const garmentsOf = (student_id: number): Call<PageData<LaundryCloth>> => ({
  ...service,
  name: "cloth",
  url: "laundry/cloth/student",
  params: { student_id },
});

/** The garment whose label says so. */
export const garmentOf = (code: string): Call<LaundryCloth | null> => ({
  ...service,
  name: "garment",
  method: "post",
  url: "laundry/cloth/student/check",
  body: { code },
});

export const laundryRooms = (): Call<PageData<{ id: number; name: string }>> => ({
  ...service,
  name: "laundry_room",
  url: "laundry/room",
});

/** The dormitories' service, as its staff use it. The histories hold only what the user has recorded. */
import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { CateringRecord, LaundryCloth, LaundryRecord, ShuttleRun } from "./records";

const service = { endpoint: "endpointDormitory" } as const;
type Staff = number | undefined;

const ownRecords = (staff: Staff) => ({ search: "", staff_id: staff ?? "" });

/** `date` is written as "YYYY-MM-DD". */
export const mealHistory = (staff: Staff, date: string): Call<PageData<CateringRecord>> => ({
  ...service,
  name: "catering_histories",
  url: "catering",
  params: { ...ownRecords(staff), date },
});

/** The meals of one day, each with the step that it has reached. */
export const mealsOf = (staff: Staff, date: string): Call<PageData<CateringRecord>> => ({
  ...mealHistory(staff, date),
  params: { ...ownRecords(staff), dormitory_id: "", date },
});

export const runHistory = (staff: Staff, date: string): Call<PageData<ShuttleRun>> => ({
  ...service,
  name: "shuttle_histories",
  url: "shuttle",
  params: { ...ownRecords(staff), date },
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
  params: { ...ownRecords(staff), from, to, student_id: student ?? "" },
});

/** Records a step of a meal, a driver's run, or a step of a garment's laundry. */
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

/** Finds a garment by the code on its label. */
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

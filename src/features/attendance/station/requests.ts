import type { Call } from "../../../core/request";
import type { SchoolEvent } from "../records";

const academics = { endpoint: "endpointAcademics" } as const;

/** The activities whose pupils are marked at a gate. */
export const stationEvents = (): Call<SchoolEvent[]> => ({
  ...academics,
  name: "e_attendance_event",
  url: "e-attendance/events",
  params: { by: "admin" },
});

export const removeFromEvent = (): Call => ({
  ...academics,
  name: "remove_from_event",
  url: "e-attendance/attendances",
  method: "delete",
});

import { type Call, path } from "../../../core/request";
import type { SchoolEvent } from "../records";

const academics = { endpoint: "endpointAcademics" } as const;

/** The user's own activities of all days. */
export const everyOwnEvent = (name = "own"): Call => ({
  ...academics,
  showError: false,
  name,
  url: "event/list",
  params: { type: "" },
});

/** The schools' activities of all days. */
export const everySchoolEvent = (name = "events_school"): Call => ({
  ...academics,
  showError: false,
  name,
  url: "event/list/shared",
});

export const newEvent = (): Call<SchoolEvent> => ({
  ...academics,
  name: "new_event",
  url: "event/create",
  method: "post",
});

export const deletionOf = ({ id }: SchoolEvent) => ({ addOnUrl: path`?id=${id}` });

/**
 * A school or a dormitory. In the list of a teacher's schools, `id` is the id of the row and `school_id` that of the
 * school.
 */
export interface PlaceRow {
  id: number;
  name?: string;
  school_id?: number;
  school_name?: string;
}

const whole = { page: 0, pagination: false };

export const dormitories = (search: string): Call<PlaceRow[]> => ({
  ...academics,
  name: "event_dormitories",
  url: "dormitory",
  params: { limit: 500, ...whole, search },
});

export const schools = (search: string): Call<PlaceRow[]> => ({
  ...academics,
  name: "event_schools",
  url: "school",
  params: { limit: 100, ...whole, search },
});

/** The schools at which the user teaches. They are so few that the phone searches through them, not the service. */
export const teacherSchools = (): Call<PlaceRow[]> => ({
  ...academics,
  name: "teacher_schools",
  url: "academic/teacher/school/list",
  params: { pagination: false },
});

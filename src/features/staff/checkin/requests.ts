import type { Listed } from "../../../core/reads";
import { type Call, path } from "../../../core/request";
import type { CheckinPlace } from "../records";

/**
 * A row of a list of schools. Lists of the schools where the user works have `school_id` and `school_name`, the list of
 * all schools has `id` and `name`.
 */
interface SchoolRow {
  id?: number;
  name?: string;
  school_id?: number;
  school_name?: string;
}

export interface School {
  id: number;
  name: string;
}

export const schoolOf = ({ id, name, school_id, school_name }: SchoolRow): School => ({
  id: school_id ?? id ?? 0,
  name: school_name ?? name ?? "",
});

/** In these roles, users choose from the schools where they work. In all others they choose from every school. */
const rolesAtOwnSchools = ["teacher", "tutor", "counsellor"];

const academics = { endpoint: "endpointAcademics" } as const;

export const schoolsFor = (type: string): Call<Listed<SchoolRow>> => ({
  ...academics,
  name: "school_list",
  url: rolesAtOwnSchools.includes(type) ? path`academic/${type}/school/list` : "school",
  params: { pagination: false },
});

/** The places of a school where its staff can check in, whatever their role. */
export const placesAt = (school_id?: number): Call<Listed<CheckinPlace>> => ({
  ...academics,
  name: "place_list",
  url: "academic/teacher/attendance/place",
  params: { school_id, search: "" },
});

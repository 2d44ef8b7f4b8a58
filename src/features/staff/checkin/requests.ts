import type { Listed } from "../../../core/reads";
import { type Call, path } from "../../../core/request";
import type { CheckinPlace } from "../records";

/** A school as the lists name it: some by the user's post there. */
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

export const schoolOf = ({ id = 0, name = "", school_id = id, school_name = name }: SchoolRow): School => ({
  id: school_id,
  name: school_name,
});

/** These are offered the schools where they work; all others choose from every school. */
const ownSchools = ["teacher", "tutor", "counsellor"];

const academics = { endpoint: "endpointAcademics" } as const;

export const schoolsFor = (type: string): Call<Listed<SchoolRow>> => ({
  ...academics,
  name: "school_list",
  url: ownSchools.includes(type) ? path`academic/${type}/school/list` : "school",
  params: { pagination: false },
});

/** Where the staff of a school check in, whatever their role. */
export const placesAt = (school_id?: number): Call<Listed<CheckinPlace>> => ({
  ...academics,
  name: "place_list",
  url: "academic/teacher/attendance/place",
  params: { school_id, search: "" },
});

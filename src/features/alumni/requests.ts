import type { Listed } from "../../core/reads";
import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { AlumniRecord } from "./AlumniCard";
import type { AlumniConnection, AlumniNisMatch, AlumniProfile, RegistrationCheck } from "./records";

const academics = { endpoint: "endpointAcademics" } as const;
const users = { endpoint: "endpointUser" } as const;

/** How far the user's own registration has come. */
export const registrationCheck = (): Call<RegistrationCheck | null> => ({
  ...academics,
  name: "status_alumni",
  optional: true,
  url: "alumni/request/check",
  needsData: true,
});

export const register = (): Call<unknown> => ({
  ...academics,
  name: "register_alumni",
  url: "alumni/request",
  method: "post",
});

/** Looks up the former pupil who had this number (NIS) at this school. */
export const checkNumber = (): Call<AlumniNisMatch | null> => ({
  ...academics,
  name: "alumni_number",
  optional: true,
  url: "alumni/nis/check",
  method: "post",
});

export const alumniProfile = (id = 0): Call<AlumniProfile | null> => ({
  ...academics,
  name: "alumni_profile",
  optional: true,
  url: "alumni/single",
  params: { id },
});

export interface AlumniSchool {
  id: number | string;
  name: string;
  level: string;
}

export const schoolList = (): Call<Listed<AlumniSchool>> => ({
  ...users,
  name: "schools",
  url: "schools/list",
  params: { limit: 100, page: 0, pagination: false },
});

/** The list of schools for the directory's filter. */
export const filterSchools = (): Call<Listed<AlumniSchool>> => ({
  ...schoolList(),
  params: { pagination: true, page: 0, size: 2000 },
});

/** The alumni directory. `search` is a name, or empty for everybody. */
export const alumniList = (search: string): Call<PageData<AlumniRecord>> => ({
  ...users,
  name: "alumni_list",
  url: "alumni/list",
  params: { search, class_id: "", school_id: "" },
});

/** The user's contacts among the alumni, and the requests that are still open. */
export const connectionList = (user_id = 0): Call<PageData<AlumniConnection>> => ({
  ...users,
  name: "alumni_connections",
  url: "alumni/connection/request",
  params: { search: "", user_id },
});

export const askForContact = (): Call<unknown> => ({
  ...users,
  name: "alumni_contact",
  url: "alumni/connection/request",
  method: "post",
});

export const decideContact = (): Call<unknown> => ({
  ...users,
  name: "alumni_decision",
  url: "alumni/connection/approval",
  method: "patch",
});

/** Whether the user may use the directory. */
export const alumniStatus = (): Call<{ status: string }> => ({ ...users, name: "alumni_status", url: "alumni/status" });

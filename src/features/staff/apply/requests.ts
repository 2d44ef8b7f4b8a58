import type { Listed } from "../../../core/reads";
import type { Call } from "../../../core/request";
import type { PlaceList } from "./application";
import type { Decision, DutyApplication, Place, RoleVerification } from "./records";

const academics = { endpoint: "endpointAcademics" } as const;

export const roleVerification = (role: string): Call<RoleVerification> => ({
  ...academics,
  name: `${role.toLowerCase()}_verification`,
  url: "academic/teacher/verification/user/v2",
});

/** All places of a list. */
export function placesOf({ name }: PlaceList): Call<Listed<Place>> {
  if (name === "Asrama") return { ...academics, name: "domitories", url: "dormitory" };
  if (name === "Perpustakaan") return { endpoint: "endpointLibrary", name: "library_building", url: "libraryBuilding" };
  const only = name === "Madrasah" ? { madrasa_only: 1 } : { school_only: 1 };
  return { ...academics, name: "schools", url: "school", params: only };
}

const applyFor: Record<string, Pick<Call, "endpoint" | "url">> = {
  picket: { ...academics, url: "picket/role" },
  security: { ...academics, url: "security/request" },
  librarian: { endpoint: "endpointLibrary", url: "librarian_verification/apply" },
  laundry: { endpoint: "endpointDormitory", url: "verification/staff" },
};

export const applyForRole = (role: string): Call => ({
  name: "apply_role",
  method: "post",
  ...(applyFor[role] ?? { ...academics, url: "academic/teacher/apply" }),
});

/** For the older screens, in which tutors have an address of their own. */
export const applyAsBefore = (role: string): Call => ({
  ...applyForRole(role),
  ...(role === "tutor" && { url: "academic/tutor/apply" }),
});

/** The user's applications for duties in the dormitories. */
export const dutyApplications = (role: string, user_id: number | string = ""): Call<DutyApplication[]> => ({
  name: `verification_${role}`,
  endpoint: "endpointDormitory",
  url: "verification/staff/detail",
  params: { user_id },
});

export const applyForDuty = (): Call => ({
  name: "apply_duty",
  endpoint: "endpointDormitory",
  url: "verification/staff",
  method: "post",
});

/** The user's application for the role of an employee. */
export const employeeApplication = (): Call<{ employee?: Decision }> => ({
  name: "Tsatus",
  endpoint: "endpointEmployee",
  url: "verification/user",
});

export const jobList = (): Call<string[]> => ({ name: "role_list", endpoint: "endpointEmployee", url: "role/list" });

export const applyForJob = (): Call => ({
  name: "apply_job",
  endpoint: "endpointEmployee",
  url: "apply",
  method: "post",
});

/**
 * For the older screens: the user's applications by role, each with one decision. The library's service only has those
 * of librarians.
 */
export const olderApplications = (role: string): Call<Partial<Record<string, Decision>>> => ({
  name: "Tsatus",
  ...(role === "librarian"
    ? { endpoint: "endpointLibrary", url: "librarian_verification/user" }
    : { ...academics, url: "academic/teacher/verification/user" }),
});

const whole = { limit: 100, page: 0, pagination: false, search: "" };

export function olderPlaces(list: PlaceList): Call<Listed<Place>> {
  if (list.kind === "buildings") return placesOf(list);
  const names = list.kind === "dormitories" ? { name: "asrama", url: "dormitory" } : { name: "sekolah", url: "school" };
  return { ...academics, ...names, params: whole };
}

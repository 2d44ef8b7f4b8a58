import type { Listed } from "../../../core/reads";
import type { Call } from "../../../core/request";
import { schoolHistory } from "../history/requests";
import type { BuildingPost, SchoolAssignment, SchoolPost, StaffRecord } from "../records";
import type { StaffRoleId } from "../roleTable";

/** What a service holds of somebody in a role. Of picket officers it is the list of their schools alone. */
export type HeldRecord = (StaffRecord & { librarian_buildings?: BuildingPost[] }) | SchoolPost[] | null;

/** Where the academic service keeps somebody's record in a role. */
const academicRecords: Partial<Record<StaffRoleId, string>> = {
  teacher: "academic/teacher",
  ustadz: "academic/ustadz/single",
  counsellor: "academic/counsellor/profile",
  tutor: "academic/tutor",
  picket: "picket/profile",
  security: "security/single",
};

function placeOf(role: StaffRoleId): Pick<Call, "endpoint" | "url"> {
  const url = academicRecords[role];
  if (url) return { endpoint: "endpointAcademics", url };
  if (role === "librarian") return { endpoint: "endpointLibrary", url: "librarians/single" };
  return { endpoint: "endpointEmployee", url: "single" };
}

/** Somebody's own record in a role. */
export function staffRecord(role: StaffRoleId, user_id?: number): Call<HeldRecord> {
  return {
    name: `${role}_profile`,
    ...placeOf(role),
    params: role === "ustadz" ? { user_id } : undefined,
  };
}

/** The schools at which a teacher works or has worked, the latest first. */
export const latestAssignments = (): Call<Listed<SchoolAssignment>> => ({
  ...schoolHistory("teacher"),
  params: { size: 3, pagination: true },
});

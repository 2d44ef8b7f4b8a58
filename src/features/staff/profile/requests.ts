import type { Listed } from "../../../core/reads";
import type { Call } from "../../../core/request";
import { schoolHistory } from "../history/requests";
import type { BuildingPost, SchoolAssignment, SchoolPost, StaffRecord } from "../records";
import type { StaffRoleId } from "../roleTable";

/**
 * A service's record of the user in a role. For picket officers, who check the classes of a school, it is only a list
 * of their schools.
 */
export type RecordReply = (StaffRecord & { librarian_buildings?: BuildingPost[] }) | SchoolPost[] | null;

/** The academic service's addresses for the user's record in a role. */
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

/** The user's record in a role. */
export function staffRecord(role: StaffRoleId, user_id?: number): Call<RecordReply> {
  return {
    name: `${role}_profile`,
    ...placeOf(role),
    params: role === "ustadz" ? { user_id } : undefined,
  };
}

/** The last three schools at which the user works or has worked as a teacher. */
export const latestAssignments = (): Call<Listed<SchoolAssignment>> => ({
  ...schoolHistory("teacher"),
  params: { size: 3, pagination: true },
});

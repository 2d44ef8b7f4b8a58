import type { Listed } from "../../../core/reads";
import type { Call } from "../../../core/request";
import { schoolHistory } from "../history/requests";
import type { SchoolAssignment, SchoolPost, StaffRecord } from "../records";
import type { StaffRoleId } from "../roleTable";

/** Where the academic service keeps somebody's record in a role. */
const academicRecords: Partial<Record<StaffRoleId, string>> = {
  teacher: "academic/teacher",
  ustadz: "academic/ustadz/single",
  counsellor: "academic/counsellor/profile",
  tutor: "academic/tutor",
  picket: "picket/profile",
  security: "security/single",
};

/** Somebody's own record in a role. Of picket officers it is the list of their schools alone. */
export function staffRecord(role: StaffRoleId, user_id?: number): Call<StaffRecord | SchoolPost[] | null> {
  const url = academicRecords[role];
  return {
    name: `${role}_profile`,
    ...(url ? { endpoint: "endpointAcademics", url } : { endpoint: "endpointEmployee", url: "single" }),
    params: role === "ustadz" ? { user_id } : undefined,
  };
}

/** The schools at which a teacher works or has worked, the latest first. */
export const latestAssignments = (): Call<Listed<SchoolAssignment>> => ({
  ...schoolHistory("teacher"),
  params: { size: 3, pagination: true },
});

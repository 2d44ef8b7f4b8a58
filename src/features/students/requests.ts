import type { Call } from "../../core/request";

/** A guardian's link to a student, with the account of the student's card. */
export interface StudentLink {
  id: number | string;
  account_student: number;
  account_holder: string;
  account_nis?: string;
  account_no?: string;
  account_institution?: string;
  account_school_id?: number;
  account_school_name?: string;
  account_school_level?: string;
  balance?: number | string;
  /** The school's word on the guardian: "waiting", "approved" or "rejected". */
  decision: string;
}

export const studentLinks = (): Call<StudentLink[]> => ({
  name: "santri",
  endpoint: "endpointGuardian",
  url: "students/balance/list",
});

/** Takes the student off the guardian's list. */
export const detachStudent = (student_id: number): Call => ({
  name: "detach_guardian",
  endpoint: "endpointGuardian",
  method: "patch",
  url: "students/detach_guardian",
  body: { student_id },
});

import type { User } from "../../core/records";

/** How a step of the work went. */
export interface Report {
  /** 1 when it was done, 0 when it failed. */
  status: 0 | 1;
  status_type: string;
  status_remarks: string;
  /** The address of the photo that proves the step, or empty. */
  photo: string;
}

interface Dormitory {
  id: number;
  name: string;
}

/** What every record of the dormitories' staff holds. */
export const reportBody = (user: User | undefined, report: Report, dormitory?: Dormitory) => ({
  staff_id: user?.id,
  staff_name: user?.name,
  school_id: null,
  school_name: null,
  dormitory_id: dormitory?.id ?? null,
  dormitory_name: dormitory?.name ?? null,
  ...report,
});

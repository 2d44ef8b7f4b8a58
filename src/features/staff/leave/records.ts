/** A staff member's wish to stay away for some days; it is about one place at most. */
export interface StaffLeave {
  id: number;
  user_id: number;
  user_name: string;
  /** The role, or the name of an employee's work. */
  role: string;
  school_id?: number;
  school_name?: string;
  dormitory_id?: number;
  dormitory_name?: string;
  building_id?: number;
  building_name?: string;
  /** When it was last written; days are texts like "2027-02-27". */
  date: string;
  from: string;
  /** Without one it lasts a day. */
  to?: string | null;
  excuse: Excuse;
  remarks: string;
  /** The address of a picture. */
  evidence: string;
  status: LeaveStatus;
  /** Who decided, and what they said. */
  verify_by?: string;
  verify_remarks?: string;
}

export type Excuse = "sick" | "permission";
export type LeaveStatus = "waiting_approval" | "approved" | "rejected";

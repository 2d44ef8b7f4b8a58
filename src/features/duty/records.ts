/** What was done at one moment, with its proof. */
export interface LogEntry {
  id?: number | string;
  /** The key of a step. */
  status_type?: string;
  /** 1 when it was done. */
  status?: number | string;
  status_remarks?: string | null;
  /** The address of one photo. */
  photos?: string | null;
  created_on?: string;
}

/** A dormitory's meal of one day. */
export interface CateringRecord {
  id: number | string;
  dormitory_id: number | string;
  dormitory_name?: string;
  /** The step that was recorded last. */
  status_type: string;
  status_logs?: LogEntry[];
}

/** How a pupil was met with on a run. */
export interface ShuttleStudentEntry {
  id: number;
  name: string;
  status: string;
  class_id?: number;
  class_name?: string;
  dormitory_id?: number;
  dormitory_name?: string;
  school_id?: number;
  school_name?: string;
  madrasa_id: null;
  madrasa_name: null;
}

/** One drive with a dormitory's pupils. */
export interface ShuttleRun extends LogEntry {
  id: number | string;
  staff_name?: string;
  students?: Pick<ShuttleStudentEntry, "id" | "status">[];
}

/** Something to wear, with a label of its own. */
export interface LaundryCloth {
  id: number;
  /** What its label says to a scanner. */
  code: string;
  type_group?: string;
  type_name?: string;
  student_id: number;
  student_name: string;
}

/** One step of a garment's way through the laundry. */
export interface LaundryRecord extends LogEntry {
  id: number | string;
  student_name?: string;
  cloth_code: string;
}

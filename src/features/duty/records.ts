/** A step of the work that was recorded, with its proof. */
export interface LogEntry {
  id?: number | string;
  /** The key of a step, as in `steps.ts`. */
  status_type?: string;
  /** 1 when the step succeeded, 0 when it failed. */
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

/** A pupil on the roll of a run, with the driver's mark. */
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

/** A drive that fetches or drops off the pupils of a dormitory. */
export interface ShuttleRun extends LogEntry {
  id: number | string;
  staff_name?: string;
  students?: Pick<ShuttleStudentEntry, "id" | "status">[];
}

/** A piece of a pupil's clothing, with a label of its own. */
export interface LaundryCloth {
  id: number;
  /** The code that a scanner reads on the label. */
  code: string;
  type_group?: string;
  type_name?: string;
  student_id: number;
  student_name: string;
}

/** A recorded step of a garment's laundry. */
export interface LaundryRecord extends LogEntry {
  id: number | string;
  student_name?: string;
  cloth_code: string;
}

/**
 * How one kind of check-in differs from the others: the kind that all role profiles open, and the older ones for one
 * role each.
 */
export interface Way {
  /**
   * The role or, for an employee, the name of their work. It decides from which schools the user chooses, and where the
   * service keeps their working days.
   */
  type: string;
  /** The fields of the request by which the service knows whose working day it is. */
  who: object;
  /** How many metres the phone's position may be wrong. */
  margin: number;
  /** The message to a user who stands outside the area. `distance` may be an empty text. */
  outside: (distance: string) => string;
  /** The user may also work from home, if they give a reason. */
  home?: boolean;
  /** A user who checks out outside the area has to give a reason. */
  explained?: boolean;
  /** The address under which the service keeps these working days, if it isn't the usual one of the role. */
  root?: string;
}

const advice = " jika anda merasa berada di dalam Area, tekan tombol refresh disamping.";

export const outside = (distance: string) => `Anda berada ${distance} di luar Area. ${advice}`;

/** The id of the user, or of their record in the role. */
type Id = number | string | undefined;

type OldWay = Omit<Way, "who" | "margin"> & { who: (record: Id, user: Id) => object };

const employee: OldWay = { type: "employee", who: (_, user) => ({ role: "employee", tutor_id: user }), outside };

export const oldWays: Record<string, OldWay> = {
  teacher_checkin: {
    type: "teacher",
    who: (teacher_id) => ({ role: "teacher", teacher_id }),
    outside: (distance) =>
      `Anda berada ${distance} di luar Area. Jika Anda merasa berada di dalam Area, matikan GPS lalu tekan tombol refresh di samping.`,
  },
  tutor_checkin: {
    type: "tutor",
    who: (tutor_id) => ({ role: "tutor", tutor_id }),
    outside,
    root: "academic/tutor/attendance",
  },
  employee_checkin: employee,
  hostel_checkin: {
    ...employee,
    outside: (distance) =>
      `Anda berada ${distance} di luar Area. Harap isi alasan karena berada di luar lokasi.${advice}`,
    explained: true,
  },
  ustadz_checkin: { type: "ustadz", who: (ustadz_id) => ({ role: "teacher", school_id: 0, ustadz_id }), outside },
};

/** How the check-ins differ: the one that all profiles open, and the older ones of single roles. */
export interface Way {
  /** The role, or the name of an employee's work: whose schools are offered and whose day changes. */
  type: string;
  /** Whose day it is, as the service wants to be told. */
  who: object;
  /** Metres by which a phone may misjudge its position. */
  margin: number;
  /** Said to whoever stands outside; the distance may be missing. */
  outside: (distance: string) => string;
  /** Also from home, for a reason. */
  home?: boolean;
  /** Whoever checks out elsewhere says why. */
  explained?: boolean;
  /** Where these days are kept, if not with those of the role. */
  root?: string;
}

const advice = " jika anda merasa berada di dalam Area, tekan tombol refresh disamping.";

export const outside = (distance: string) => `Anda berada ${distance} di luar Area. ${advice}`;

/** Of the user, or of their record in the role. */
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

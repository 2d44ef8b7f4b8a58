/*
 * Turns a worker from `staff` into a scene with a ground strip, the work tool and the waving
 * person, and offers the scenes in a table keyed by role. `atWork` takes `thing` and `card` out of
 * the worker, so just the person's own features reach `figure`. The tool's box of 100 starts at y
 * 50 and so ends at 150, where the ground strip begins.
 */
import { drawing } from "../drawing";
import { figure } from "../figures";
import { palette } from "../palette";
import { box, place, type Shape } from "../shapes";
import { staff, type Worker } from "./staff";
import { sparkle } from "./things";

/** A person beside the tools of their work, in a box of 220 by 160. */
const atWork = ({ thing, card: _, ...person }: Worker): Shape[] => [
  { d: box(10, 4, 200, 150, 64), fill: palette.sky },
  { d: box(6, 150, 208, 6, 3), fill: palette.leaf },
  ...place(thing, 16, 50, 1),
  ...place(figure(person, "wave"), 122, 2, 0.71),
  sparkle(30, 32, 7),
  sparkle(104, 22, 5),
];

/**
 * 264 by 192 is the view box times 1.2.
 */
const picture = (worker: Worker) => drawing("0 0 220 160", () => atWork(worker), { width: 264, height: 192 });

/**
 * Made once, since several roles share it.
 */
const teacher = picture(staff.teacher);
/**
 * Also stands for catering.
 */
const laundry = picture(staff.laundry);

/**
 * Some roles that have their own entry in `staff`, such as `alumni` or `lecturer`, show the
 * teacher's scene here.
 */
export const verificationIlustrations = {
  alumni: teacher,
  employee: teacher,
  kopontren: teacher,
  lecturer: teacher,
  mahasiswa: teacher,
  counsellor: picture(staff.counsellor),
  security: picture(staff.security),
  teacher,
  tutor: picture(staff.tutor),
  ustadz: picture(staff.ustadz),
  paramedic: picture(staff.paramedic),
  picket: picture(staff.picket),
  librarian: picture(staff.librarian),
  driver: picture(staff.driver),
  laundry,
  catering: laundry,
  teacher_madrasa: teacher,
};

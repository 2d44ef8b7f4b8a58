/*
 * Gathers the animation documents into one object, so that a screen can pick one by its key. The
 * keys are the public names and need not match the module: `ws0` and `ws1` are the same document.
 * Importing this module also loads all the animation modules it names.
 */
import alumni from "./alumni";
import app_update from "./app_update";
import doctor from "./doctor";
import dormitory from "./dormitory";
import employee from "./employee";
import { intro3, intro4 } from "./identity";
import kegiatan from "./kegiatan";
import live from "./live";
import lock from "./lock";
import logout from "./logout";
import type { LottieDocument } from "./lottie";
import not_found from "./not_found";
import { ws2, ws4, ws5 } from "./payments";
import { intro1, intro2 } from "./phone_verification";
import picket from "./picket";
import { intro5, intro6 } from "./pin";
import rejected from "./rejected";
import scan from "./scan";
import security from "./security";
import student from "./student";
import success from "./success";
import { survey, survey_done, survey_full } from "./surveys";
import teacher from "./teacher";
import under_construction from "./under_construction";
import waiting from "./waiting";
import { ws1 } from "./welcome";
import ws3 from "./ws3";

/** The animations that screens play by name. */
export const lottieAnimation = {
  lock,
  rejected,
  success,
  under_construction,
  waiting,
  student,
  live,
  teacher,
  doctor,
  kegiatan,
  ws0: ws1,
  ws1,
  ws2,
  ws3,
  ws4,
  ws5,
  intro1,
  intro2,
  intro3,
  intro4,
  intro5,
  intro6,
  security,
  scan,
  not_found,
  alumni,
  picket,
  survey,
  survey_full,
  survey_done,
  employee,
  dormitory,
  logout,
  app_update,
} satisfies Record<string, LottieDocument>;

/**
 * Follows the object's keys, so a new entry extends the type by itself. This works because
 * `satisfies` checks the values yet keeps the exact keys; a `Record<string, LottieDocument>`
 * annotation would widen this to `string`.
 */
export type AnimationName = keyof typeof lottieAnimation;

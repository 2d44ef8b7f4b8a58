/**
 * Who may do what. A function such as `guardianOf` returns the account that has sent the request, and refuses the
 * request if that account has no right to it.
 */
import type { Context } from "hono";
import { refuse } from "./answers";
import { placesAt, recordId } from "./applications";
import type { Account } from "./data/accounts";
import { dutiesAt } from "./data/duties";
import { looksAfter, teaches, tutors } from "./data/lessons";
import { type SchoolEvent, stations } from "./data/schoolEvents";
import { classes } from "./data/students";
import { signedIn } from "./session";
import { db } from "./state";

/** Whether the school has accepted a user as the pupil's guardian. */
export const isGuardian = (user: number, student: number): boolean =>
  db.links.some((link) => link.guardian === user && link.student === student && link.decision === "approved");

/** Only for the pupil's guardians. */
export function guardianOf(c: Context, student?: number): Account {
  const account = signedIn(c);
  if (!student || !isGuardian(account.id, student)) refuse("Anda tidak terdaftar sebagai wali santri ini.", 403);
  return account;
}

/** Only for a class's homeroom teachers and for those who teach it: any course or, if one is named, that course. */
export function teacherOf(c: Context, room = 0, course?: number): Account {
  const account = signedIn(c);
  if (!teaches(account.id, room, course) && !looksAfter(account.id, room))
    refuse("Anda tidak mengajar kelas ini.", 403);
  return account;
}

/** Whether a user is a picket officer at a school. Picket officers check whether its lessons are really held. */
export const isPicketOfficer = (user: number, school?: number): boolean =>
  placesAt(user, "picket", "schools").some(({ id }) => id === school);

/** Only for picket officers who check lessons (`duty` "sekolah") or programmes ("program") at a school. */
export function officerOf(c: Context, school: number | undefined, duty: keyof ReturnType<typeof dutiesAt>): Account {
  const account = signedIn(c);
  if (!isPicketOfficer(account.id, school) || !dutiesAt(school)[duty]) refuse("Anda tidak mempunyai akses", 403);
  return account;
}

/** Only for those who may mark attendance in a class: its teachers, and the school's picket officers. */
export function markerOf(c: Context, room = 0, course?: number): Account {
  const account = signedIn(c);
  const school = classes.find(({ id }) => id === room)?.school_id;
  return isPicketOfficer(account.id, school) ? account : teacherOf(c, room, course);
}

/** Only for those who may read what teachers write about a pupil: the class's teachers, and the pupil's guardians. */
export function readerOf(c: Context, student = 0): Account {
  const account = signedIn(c);
  const room = db.students.find(({ id }) => id === student)?.class_id ?? 0;
  return teaches(account.id, room) || looksAfter(account.id, room) ? account : guardianOf(c, student);
}

/** Whether the user is the tutor of a programme. */
export const leads = (c: Context, program?: number): boolean => {
  const { id } = signedIn(c);
  return tutors.some((one) => one.user === id && one.program === program);
};

/** Only for staff who work with pupils. */
export function educatorOf(c: Context): Account {
  const account = signedIn(c);
  if (!["teacher", "ustadz", "tutor", "picket"].some((role) => recordId(account.id, role)))
    refuse("Anda tidak berhak melihat kegiatan ini.", 403);
  return account;
}

/**
 * An activity, only for those who may change its attendance list: the user who has made the activity or, if it is a
 * school's own, all staff who work with pupils.
 */
export function hostOf(c: Context, id: unknown): SchoolEvent {
  const account = educatorOf(c);
  const event = db.events.find((one) => one.id === Number(id)) ?? refuse("Kegiatan tidak ditemukan.", 404);
  if (event.user && event.user !== account.id) refuse("Kegiatan ini milik pengguna lain.", 403);
  return event;
}

/** Only for phones that stand at a gate. Nobody is signed in there: the phone is known by its name. */
export function stationOf(c: Context): string {
  const name = c.req.header("X-Device-Name") ?? "";
  return stations.includes(name) ? name : refuse("Perangkat ini tidak terdaftar.", 403);
}

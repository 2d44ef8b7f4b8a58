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

/** Whether the school has accepted somebody as the pupil's guardian. */
export const isGuardian = (user: number, student: number): boolean =>
  db.links.some((link) => link.guardian === user && link.student === student && link.decision === "approved");

/** For what only a pupil's guardians may see or do; anybody else's request ends here. */
export function guardianOf(c: Context, student?: number): Account {
  const account = signedIn(c);
  if (!student || !isGuardian(account.id, student)) refuse("Anda tidak terdaftar sebagai wali santri ini.", 403);
  return account;
}

/** For what only those may see or do who teach a class, or look after it; anybody else's request ends here. */
export function teacherOf(c: Context, room = 0, course?: number): Account {
  const account = signedIn(c);
  if (!teaches(account.id, room, course) && !looksAfter(account.id, room))
    refuse("Anda tidak mengajar kelas ini.", 403);
  return account;
}

/** Whether somebody checks as a picket officer what a school teaches. */
export const checks = (user: number, school?: number): boolean =>
  placesAt(user, "picket", "schools").some(({ id }) => id === school);

/** For what only a school's picket officers may see and do, each with that duty there; anybody else's request ends here. */
export function officerOf(c: Context, school: number | undefined, duty: keyof ReturnType<typeof dutiesAt>): Account {
  const account = signedIn(c);
  if (!checks(account.id, school) || !dutiesAt(school)[duty]) refuse("Anda tidak mempunyai akses", 403);
  return account;
}

/** For what those may see and do who teach a class or check its lessons; anybody else's request ends here. */
export function markerOf(c: Context, room = 0, course?: number): Account {
  const account = signedIn(c);
  const school = classes.find(({ id }) => id === room)?.school_id;
  return checks(account.id, school) ? account : teacherOf(c, room, course);
}

/** For what a pupil's guardians read of the class's teachers, who read it as well. */
export function readerOf(c: Context, student = 0): Account {
  const account = signedIn(c);
  const room = db.students.find(({ id }) => id === student)?.class_id ?? 0;
  return teaches(account.id, room) || looksAfter(account.id, room) ? account : guardianOf(c, student);
}

/** Whether a programme is the user's own. */
export const leads = (c: Context, program?: number): boolean => {
  const { id } = signedIn(c);
  return tutors.some((one) => one.user === id && one.program === program);
};

/** For what whoever works with pupils may see and do; anybody else's request ends here. */
export function educatorOf(c: Context): Account {
  const account = signedIn(c);
  if (!["teacher", "ustadz", "tutor", "picket"].some((role) => recordId(account.id, role)))
    refuse("Anda tidak berhak melihat kegiatan ini.", 403);
  return account;
}

/** An activity's list belongs to whoever has made it, and a school's own to all who work with pupils. */
export function hostOf(c: Context, id: unknown): SchoolEvent {
  const account = educatorOf(c);
  const event = db.events.find((one) => one.id === Number(id)) ?? refuse("Kegiatan tidak ditemukan.", 404);
  if (event.user && event.user !== account.id) refuse("Kegiatan ini milik pengguna lain.", 403);
  return event;
}

/** A phone at a gate needs nobody who is signed in. */
export function stationOf(c: Context): string {
  const name = c.req.header("X-Device-Name") ?? "";
  return stations.includes(name) ? name : refuse("Perangkat ini tidak terdaftar.", 403);
}

import type { Context } from "hono";
import { refuse } from "./answers";
import type { Account } from "./data/accounts";
import { looksAfter, teaches, tutors } from "./data/lessons";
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

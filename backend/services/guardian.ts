/*
 * Guardians link themselves to pupils, and guardians, teachers and other users read as much of a
 * pupil as their role allows. Pupils are found in db.students and reduced to a view: publicPupil
 * for paying, accountOf for the card with its balance. A link in db.links starts as "waiting", and
 * its decision determines whether linksOf shows the balance. Changing a card's PIN needs the right
 * of a guardian and their password.
 */
import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { balanceOf, cardAccount } from "../data/ledger";
import { cardCode, conditionOf, hasCard } from "../data/students";
import { guardianOf, isGuardian } from "../rights";
import { signedIn } from "../session";
import { db, newId } from "../state";

type Pupil = (typeof db.students)[number];

/**
 * Number accepts ids from queries as well as from bodies. Callers always get a pupil, because an
 * unknown id ends in a refusal.
 */
export const pupilOf = (id: unknown): Pupil =>
  db.students.find((one) => one.id === Number(id)) ?? refuse("Santri tidak ditemukan.", 404);

/**
 * A pupil without a card yields an empty object, so spreading the result adds no card fields at
 * all.
 */
const cardOf = (student: number) =>
  hasCard(student) ? { account_institution: "101", account_no: cardAccount(student) } : {};

/** What every user may read of a pupil, in order to pay for them. */
const publicPupil = ({ id, name, nis, school_id, school_name, school_level }: Pupil) => ({
  ...{ id, name, nis, school_id, school_name, school_level },
  ...cardOf(id),
});

/** A pupil's card with its balance, in the fields that the list of a guardian's pupils has. */
export const accountOf = (pupil: Pupil) => ({
  account_student: pupil.id,
  account_holder: pupil.name,
  account_nis: pupil.nis,
  ...cardOf(pupil.id),
  account_school_id: pupil.school_id,
  account_school_name: pupil.school_name,
  account_school_level: pupil.school_level,
  balance: balanceOf(db.ledger, cardAccount(pupil.id)),
});

/** A pupil's guardians, in the fields that they may read of each other. */
const guardiansOf = (student: number) =>
  db.accounts
    .filter(({ id }) => isGuardian(id, student))
    .map(({ name, phone, email }) => ({ user_name: name, user_phone: phone, user_email: email, student_id: student }));

const linksOf = (guardian: number) =>
  db.links
    .filter((link) => link.guardian === guardian)
    .map(({ id, student, decision }) => {
      // The balance is split off first and put back only for approved links. For another decision
      // the spread of false adds nothing, so the reply has no balance field.
      const { balance, ...account } = accountOf(pupilOf(student));
      return { id, decision, ...account, ...(decision === "approved" && { balance }) };
    });

/** The guardians' service: who is whose guardian, and what guardians and others may read of a pupil. */
export const guardian = new Hono()
  .get("/students/balance/list", (c) => ok(c, linksOf(signedIn(c).id)))
  .get("/students", (c) => {
    const { id, ustadz, teacher } = signedIn(c);
    const pupil = pupilOf(c.req.query("id"));
    // Teachers read where a pupil belongs, but nothing of the card.
    if (!isGuardian(id, pupil.id)) return ok(c, Number(ustadz) || Number(teacher) ? pupil : publicPupil(pupil));
    // Only guardians get this far. They receive the whole record with the card, the pupil's
    // condition and the contact data of the pupil's guardians.
    return ok(c, { ...pupil, ...publicPupil(pupil), ...conditionOf(pupil.id), users: guardiansOf(pupil.id) });
  })
  .get("/students/search/all_partner", (c) => {
    signedIn(c);
    const { nis, app = "" } = c.req.query();
    // The other made-up institutions have no pupils.
    const here = !app || app.includes("baitulvanora");
    return ok(c, here ? db.students.filter((student) => student.nis === nis).map(publicPupil) : []);
  })
  .get("/students/search", (c) => {
    signedIn(c);
    const { school, ...numbers } = c.req.query();
    // The school narrows the search if it is given, and then one matching number out of the three
    // is enough.
    const isMeant = (one: Pupil) =>
      (!school || one.school_id === Number(school)) &&
      (one.nis === numbers.nis || one.nisn === numbers.nisn || one.nup === numbers.nup);
    return ok(c, db.students.filter(isMeant).map(publicPupil));
  })
  .post("/students/qrscan", async (c) => {
    signedIn(c);
    const { qrcode } = await body(c);
    // hasCard is asked first, so codes of pupils without a card are never accepted.
    return ok(c, db.students.filter(({ id }) => hasCard(id) && cardCode(id) === qrcode).map(publicPupil));
  })
  .post("/students/add_guardian", async (c) => {
    const { id: guardian } = signedIn(c);
    const { id: student } = pupilOf((await body(c)).student_id);
    // A link counts as existing whatever its decision is, so a user can't ask again for a pupil
    // while an earlier request is waiting.
    if (db.links.some((link) => link.guardian === guardian && link.student === student))
      refuse("Santri ini sudah ada di daftar Anda.");
    const id = newId(db.links);
    db.links.push({ id, guardian, student, balance: 0, decision: "waiting" });
    return ok(c, { id });
  })
  .patch("/students/pin", async (c) => {
    const sent = await body(c);
    const student = Number(sent.student_id);
    // Being signed in isn't enough here: the guardian has to repeat the password of their own
    // account, which guardianOf returns. The new PIN then replaces an earlier one for this pupil.
    const { password } = guardianOf(c, student);
    if (sent.password !== password) refuse("Password yang Anda masukkan salah.");
    db.cardPins.set(student, String(sent.new_pin_student));
    return ok(c);
  })
  .patch("/students/detach_guardian", async (c) => {
    const { id } = signedIn(c);
    const { student_id } = await body(c);
    // A link stays unless both its guardian and its pupil match, so the pupil's other guardians
    // and the user's other pupils are unaffected. If there is no such link, the request succeeds
    // without a change.
    db.links = db.links.filter(({ guardian, student }) => guardian !== id || student !== student_id);
    return ok(c);
  });

import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { balanceOf, cardAccount } from "../data/ledger";
import { signedIn } from "../session";
import { db } from "../state";

/** A guardian's link to a pupil, with the account of the pupil's card. */
const links = (guardian: number) =>
  db.links
    .filter((link) => link.guardian === guardian)
    .map(({ id, student, decision }) => {
      const pupil = db.students.find((one) => one.id === student);
      return {
        id,
        balance: balanceOf(db.ledger, cardAccount(student)),
        decision,
        account_student: student,
        account_holder: pupil?.name,
        account_nis: pupil?.nis,
        account_no: cardAccount(student),
        account_institution: "101",
        account_school_id: pupil?.school_id,
        account_school_name: pupil?.school_name,
        account_school_level: pupil?.school_level,
      };
    });

export const guardian = new Hono()
  .get("/students/balance/list", (c) => ok(c, links(signedIn(c).id)))
  .patch("/students/pin", async (c) => {
    const { id, password } = signedIn(c);
    const sent = await body(c);
    const mine = (link: (typeof db.links)[number]) => link.guardian === id && link.student === Number(sent.student_id);
    const { student } = db.links.find(mine) ?? refuse("Santri tidak ditemukan.");
    if (sent.password !== password) refuse("Password yang Anda masukkan salah.");
    db.cardPins.set(student, String(sent.new_pin_student));
    return ok(c);
  })
  .patch("/students/detach_guardian", async (c) => {
    const { id } = signedIn(c);
    const { student_id } = await body(c);
    db.links = db.links.filter(({ guardian, student }) => guardian !== id || student !== student_id);
    return ok(c);
  });

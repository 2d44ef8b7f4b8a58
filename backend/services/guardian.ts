import { Hono } from "hono";
import { body, ok } from "../answers";
import { signedIn } from "../session";
import { db } from "../state";

/** A guardian's link to a pupil, with the account of the pupil's card. */
const links = (guardian: number) =>
  db.links
    .filter((link) => link.guardian === guardian)
    .map(({ id, student, balance, decision }) => {
      const pupil = db.students.find((one) => one.id === student);
      return {
        id,
        balance,
        decision,
        account_student: student,
        account_holder: pupil?.name,
        account_nis: pupil?.nis,
        account_no: `2010${String(student).padStart(6, "0")}`,
        account_institution: "101",
        account_school_id: pupil?.school_id,
        account_school_name: pupil?.school_name,
        account_school_level: pupil?.school_level,
      };
    });

export const guardian = new Hono()
  .get("/students/balance/list", (c) => ok(c, links(signedIn(c).id)))
  .patch("/students/detach_guardian", async (c) => {
    const { id } = signedIn(c);
    const { student_id } = await body(c);
    db.links = db.links.filter(({ guardian, student }) => guardian !== id || student !== student_id);
    return ok(c);
  });

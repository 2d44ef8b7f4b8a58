/*
 * Guardians keep the list of a pupil's relatives and write letters to the school. Requests for a
 * pupil pass guardianOf before anything is read or changed, except that security officers may read
 * the relatives without it. Relatives and letters live in db, and new entries get their id from
 * newId.
 */
import { Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import { now } from "../clock";
import { guardianOf } from "../rights";
import { signedIn } from "../session";
import { db, newId } from "../state";

const relativeOf = (id: unknown) =>
  db.relatives.find((one) => one.id === Number(id)) ?? refuse("Data tidak ditemukan.", 404);

/** The fields of a relative's record, all of which the request has to send. */
function relativeIn({ relationship, name, user_identity_no, user_identity_image }: Record<string, unknown>) {
  // Missing values become "" and are then refused together below. Since only these four fields are
  // returned, a request can't change the id of a relative or the pupil to whom the relative
  // belongs.
  const fields = {
    relationship: String(relationship ?? ""),
    name: String(name ?? ""),
    user_identity_no: String(user_identity_no ?? ""),
    user_identity_image: String(user_identity_image ?? ""),
  };
  if (Object.values(fields).some((text) => !text)) refuse("Data belum lengkap.");
  return fields;
}

/**
 * A part of the academic service: the letters of a pupil's family to the school, and the pupil's mahrams. These are
 * close relatives and foster guardians, who may accompany the pupil.
 */
export const family = new Hono()
  .get("/academic/student/mahram", (c) => {
    const student = Number(c.req.query("student_id"));
    // Security officers read this, too: they check with whom a pupil leaves.
    if (!Number(signedIn(c).security)) guardianOf(c, student);
    const mine = db.relatives.filter(({ student_id }) => student_id === student);
    return ok(c, page(mine, c.req.query()));
  })
  .post("/academic/student/mahram", async (c) => {
    const sent = await body(c);
    const student_id = Number(sent.student_id);
    guardianOf(c, student_id);
    const relative = { id: newId(db.relatives), student_id, ...relativeIn(sent) };
    db.relatives.push(relative);
    return ok(c, relative);
  })
  .patch("/academic/student/mahram", async (c) => {
    const sent = await body(c);
    const relative = relativeOf(sent.id);
    // The right is checked for the pupil in the stored record, not for one that the request names.
    // Otherwise a guardian could name their own pupil and change the relative of another.
    guardianOf(c, relative.student_id);
    return ok(c, Object.assign(relative, relativeIn(sent)));
  })
  .delete("/academic/student/mahram", (c) => {
    const relative = relativeOf(c.req.query("id"));
    guardianOf(c, relative.student_id);
    // A new list replaces the old one, so code must read db.relatives afresh rather than keep a
    // reference to it.
    db.relatives = db.relatives.filter((one) => one !== relative);
    return ok(c);
  })
  .get("/administration/mail", (c) => {
    const student = Number(c.req.query("student_id"));
    guardianOf(c, student);
    const mine = db.letters.filter(({ student_id }) => student_id === student);
    return ok(c, page(mine, c.req.query()));
  })
  .post("/administration/mail", async (c) => {
    const { student_id, regarding, permit_type, attachment_file = [], ...sent } = await body(c);
    // guardianOf also returns the guardian's account, whose name becomes the sender of the letter.
    const { name } = guardianOf(c, Number(student_id));
    if (!regarding) refuse("Perihal surat harus diisi.");
    // A letter without a permit type is valid, too, and is stored with "" as its type.
    if (![undefined, "sick", "excuse"].includes(permit_type as string)) refuse("Tipe ijin tidak dikenal.");
    const id = newId(db.letters);
    // The code is the id filled up to four digits: 7 gives SRT-0007, while 12345 keeps its five
    // digits. Date, code and sender are set here and not taken from the request.
    const letter = {
      id,
      student_id: Number(student_id),
      date: now(),
      code: `SRT-${String(id).padStart(4, "0")}`,
      regarding: String(regarding),
      recipient_name: String(sent.school_name),
      sender_name: name,
      sender_organization: "",
      extension: { student_name: String(sent.student_name), permit_type: String(permit_type ?? "") },
      attachment_file: { attachment_files: (attachment_file as unknown[]).map(String) },
    };
    db.letters.unshift(letter);
    return ok(c, letter);
  });

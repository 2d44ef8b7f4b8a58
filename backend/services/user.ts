/*
 * Handles accounts: signing up and in, PIN and password, the profile, and the user's
 * notifications. Before sign-in, accounts are found by phone or email through `byPhone` and
 * `byAccount`; `openSession` then starts the session that `signedIn` reads in later requests.
 * `signedIn` hands out the stored account itself, so handlers change a profile by assigning to its
 * fields. Which notices were read is kept apart from the notices, in `db.read`.
 */
import { type Context, Hono } from "hono";
import { body, ok, page, refuse } from "../answers";
import { newAccount, normalPhone } from "../data/accounts";
import { notices, partners } from "../data/institution";
import { openSession, publicUser, signedIn } from "../session";
import { db } from "../state";

/**
 * Just the sought number is normalised, so stored numbers must already be in the form that
 * `normalPhone` gives.
 */
const byPhone = (phone: unknown, country?: unknown) =>
  db.accounts.find((account) => account.phone === normalPhone(phone, country));
/**
 * Email is tried first, and the value is taken for a phone number if no email matches.
 */
const byAccount = (account: unknown, country?: unknown) =>
  db.accounts.find(({ email }) => email === account) ?? byPhone(account, country);

function inbox(c: Context) {
  const { id } = signedIn(c);
  const children = db.links.filter(({ guardian }) => guardian === id).map(({ student }) => student);
  // A notice without a pupil goes to everyone; one about a pupil goes to the guardians linked to
  // that pupil.
  const received = [...db.notices, ...notices].filter(({ student_id }) => !student_id || children.includes(student_id));
  // Notices are shared, so reading is recorded per user: user 4 having read notice 9 is the entry
  // "4/9".
  return received.map((notice) => ({ ...notice, user_id: id, read: db.read.has(`${id}/${notice.id}`) ? 1 : 0 }));
}

/** Handles a change of the PIN or the password. The request also has to name the old value. */
const change = (field: "pin" | "password", name: string) => async (c: Context) => {
  const account = signedIn(c);
  const sent = await body(c);
  // The field names are built from `field`, so "pin" reads `old_pin` and `new_pin`. Both checks
  // come before the assignment, and a refusal keeps the old value.
  if (sent[`old_${field}`] !== account[field]) refuse(`${name} lama salah.`);
  if (!sent[`new_${field}`]) refuse(`${name} baru harus diisi.`);
  account[field] = String(sent[`new_${field}`]);
  return ok(c, { message: `${name} telah diganti.` });
};

export const user = new Hono()
  .get("/apps/lumora", (c) => ok(c, partners))
  .post("/user/check", async (c) => {
    const sent = await body(c);
    const found = byPhone(sent.phone, sent.phone_country);
    // An unknown number is an ordinary answer here, not an error, so the reply is null.
    if (!found) return ok(c, null);
    // Picks the fields by name so that the password and PIN stay out of the reply.
    const { name, phone, phone_country, email } = found;
    return ok(c, { name, phone, phone_country, email });
  })
  .post("/user/signin", async (c) => {
    const { account, country_code, password } = await body(c);
    const found = byAccount(account, country_code) ?? refuse("Akun tidak ditemukan.");
    if (found.password !== password) refuse("Password yang Anda masukkan salah.");
    return ok(c, openSession(found));
  })
  .post("/user/signup", async (c) => {
    const { fullname, phone, phone_country, email, password } = await body(c);
    const known = byPhone(phone, phone_country);
    // Signing up with a known phone number works as signing in, so it needs that account's
    // password. Name and password are demanded below for new accounts.
    if (known && known.password !== password) refuse("Password yang Anda masukkan salah.");
    if (!known && !(fullname && password)) refuse("Nama dan password harus diisi.");
    // A new account's number is the count plus one: 12 accounts give 13. That stays unique as long
    // as accounts are appended and not removed.
    const account =
      known ??
      newAccount(db.accounts.length + 1, {
        name: String(fullname),
        phone: String(phone),
        phone_country: String(phone_country),
        email: String(email ?? ""),
        password: String(password),
      });
    if (!known) db.accounts.push(account);
    return ok(c, openSession(account));
  })
  .get("/user/status", (c) => ok(c, publicUser(signedIn(c))))
  .post("/user/fcm", async (c) => {
    signedIn(c).fcm = String((await body(c)).fcm_id ?? "");
    return ok(c);
  })
  .post("/user/verification/phone/otp", (c) => {
    // The real service sends a link, by which the user confirms the phone number. Here that happens at once.
    signedIn(c).verification = "phone";
    return ok(c);
  })
  .post("/user/pin/new", async (c) => {
    const account = signedIn(c);
    const pin = String((await body(c)).pin ?? "");
    // This route sets the first PIN; later changes go through the update route, which asks for the
    // old one.
    if (account.pin) refuse("Anda sudah memiliki PIN.");
    // The PIN is text, so "012345" keeps its zero, while the number 12345 has five digits and is
    // refused.
    if (!/^\d{6}$/.test(pin)) refuse("PIN harus terdiri dari 6 angka.");
    account.pin = pin;
    return ok(c);
  })
  .post("/user/pin/update", change("pin", "PIN"))
  .post("/user/password/update", change("password", "Password"))
  .post("/user/pin/reset", (c) => {
    signedIn(c);
    return ok(c, { message: "PIN baru telah dikirim." });
  })
  .post("/user/password/reset", async (c) => {
    if (!byAccount((await body(c)).account)) refuse("Akun tidak ditemukan.");
    return ok(c, { message: "Password baru telah dikirim." });
  })
  .patch("/user/profile", async (c) => {
    const name = String((await body(c)).name ?? "").trim();
    // A blank name is refused before the assignment takes place, so the old one stays.
    signedIn(c).name = name || refuse("Nama harus diisi.");
    return ok(c);
  })
  .patch("/user/profile/photo", async (c) => {
    signedIn(c).photo = String((await body(c)).photo ?? "");
    return ok(c);
  })
  .get("/user/notifications", (c) => {
    const all = inbox(c);
    // Unread notices are counted over the whole inbox, not the page: with 25 notices, 7 of them
    // unread, a page of 10 still reports 7.
    return ok(c, { ...page(all, c.req.query()), unread: all.filter(({ read }) => !read).length });
  })
  .post("/user/notification/read", async (c) => {
    const { notification_id, read_all } = await body(c);
    // Going through the user's own inbox means that an id from elsewhere marks nothing. Marking a
    // notice twice leaves one entry.
    for (const { id, user_id } of inbox(c)) if (read_all || id === notification_id) db.read.add(`${user_id}/${id}`);
    return ok(c);
  })
  .get("/alumni/status", (c) => ok(c, { status: signedIn(c).alumni ? "approved" : "inexist" }));

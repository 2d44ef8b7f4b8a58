import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { signedIn } from "../session";

/** What the fields of an application for a savings account have to look like, and the message if one doesn't. */
const rules: [field: string, form: RegExp, complaint: string][] = [
  ["identity_no", /^\d{16}$/, "Nomor KTP harus terdiri dari 16 angka."],
  ["postalcode", /^\d{5}$/, "Kode Pos harus terdiri dari 5 angka."],
  ["dob", /^\d{4}-\d\d-\d\d$/, "Tanggal Lahir tidak valid."],
  ["village_id", /^\d+$/, "Lokasi tidak dikenal."],
  ["ktp_image", /^https?:/, "Foto KTP tidak ditemukan."],
  ["selfie_image", /^https?:/, "Selfie dengan KTP tidak ditemukan."],
];

/**
 * A part of the savings service: a user applies for a savings account, and proves who they are. The staff decide later.
 */
export const activation = new Hono().post("/users/savings/eva/activation", async (c) => {
  const account = signedIn(c);
  const application = await body(c);
  if (account.account_kyc === "approved" || account.account_kyc === "waiting") refuse("Anda sudah mengajukan data.");
  const errors = rules.filter(([field, form]) => !form.test(String(application[field] ?? "")));
  if (errors.length) return ok(c, { errors: Object.fromEntries(errors.map(([field, , text]) => [field, [text]])) });
  account.account_kyc = "waiting";
  return ok(c, { eva: account.eva });
});

import { db } from "../backend/state";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { introduced } from "./signedIn";

/** Everything that the application has stored in the browser. */
const kept = (phone: Phone) =>
  phone.page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, document.cookie]));

export const journey: Journey = {
  title: "A newcomer registers, and is signed out by the service",
  async walk(phone, step) {
    await step("signing in needs a number", async () => {
      await introduced(phone);
      await phone.open();
      await phone.tap("Masuk");
      await phone.sees("Selamat datang di Dunavi!");
      await phone.page.getByRole("button", { name: "Masuk" }).tap();
      await phone.sees("Belum punya akun?");
      await phone.tap("Masuk");
      await phone.sees("Harap isi nomor HP");
    });

    await step("an unknown number is offered an account", async () => {
      await phone.types("Nomor HP", "081277778888");
      await phone.types("Password", "rahasia1");
      await phone.tap("Masuk");
      await phone.sees("Akun tidak ditemukan.", "Daftarkan akun Anda?");
      await phone.tap("Daftar");
      await phone.sees("Nama Lengkap");
    });

    await step("the e-mail address has to be one, and the privacy policy accepted", async () => {
      await phone.types("Nama Lengkap", "Siti Aminah");
      await phone.types("Password", "rahasia1");
      await phone.types("Email", "siti@rumah");
      await phone.tap("Daftar");
      await phone.sees("Harap isi email dengan benar.");
      await phone.tap("Baik");
      await phone.seesNo("Harap isi email dengan benar.");
      await phone.types("Email", "siti@rumah.com");
      await phone.tap("Daftar");
      await phone.sees("Harap setujui Kebijakan Privasi.");
      await phone.tap("Baik");
      await phone.seesNo("Harap setujui Kebijakan Privasi.");
    });

    await step("then the account is there, and its owner signed in on the home tab", async () => {
      await phone.tap("Saya Menyetujui");
      await phone.tap("Daftar");
      await phone.sees("Pendaftaran berhasil.", "Beranda", "Profil", "Verifikasi Diri");
      await phone.seesNo("Masuk", "Nama Lengkap");
    });

    await step("a session that the service has ended leaves nothing of itself on the phone", async () => {
      const [token = "nobody"] = db.sessions.keys();
      if (!(await kept(phone)).includes(token)) throw new Error("The phone doesn't keep the session");
      db.sessions.clear();
      await phone.tap("Islami");
      await phone.tap("Beranda");
      await phone.sees("Sesi akun anda telah berakhir, silahkan login kembali", "Beranda", "Islami", "Loket", "Masuk");
      const left = await kept(phone);
      if (left.includes(token) || left.includes("rahasia1")) throw new Error(`The phone still keeps a secret: ${left}`);
    });
  },
};

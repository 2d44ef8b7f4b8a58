import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

/** A tutor with two notices. */
const rizky = "0812 0000 0204";

export const journey: Journey = {
  title: "Somebody reads their notices and signs out",
  async walk(phone, step) {
    await step("the profile tells of two unread notices", async () => {
      await signedIn(phone, rizky);
      await phone.open();
      await phone.tap("Profil");
      await phone.sees("Rizky Maulana", "+6281200000204", "2 pemberitahuan baru");
    });

    await step("once all are read, no badge is left", async () => {
      await phone.tap("Pemberitahuan");
      await phone.sees("Libur semester", "Selamat datang");
      await phone.tap("Baca Semua");
      await phone.seesNo("Belum dibaca: Libur semester", "Belum dibaca: Selamat datang");
      await phone.tap("Kembali");
      await phone.sees("Keamanan Akun");
      await phone.seesNo(/pemberitahuan baru/);
    });

    await step("signing out, once confirmed, leads home", async () => {
      await phone.scrollsTo("Keluar");
      await phone.tap("Keluar");
      await phone.sees("Apakah Anda yakin ingin keluar dari akun Anda?");
      await phone.tap("Keluar");
      await phone.sees("Beranda", "Masuk", "Daftar Peserta Didik Baru");
      await phone.seesNo("Profil");
    });

    await step("nothing of the user is left on the phone, also after a restart", async () => {
      await phone.waits(1000);
      const kept = await phone.page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
      for (const trace of ["Rizky", "81200000204", "rizky.maulana", '"session"'])
        if (kept.includes(trace)) throw new Error(`${trace} is still there: ${kept}`);
      await phone.reload();
      await phone.sees("Beranda", "Masuk");
    });
  },
};

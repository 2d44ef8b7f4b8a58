import { db } from "../backend/state";
import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

const NOTE = "Hafidz makin tekun. Lanjutkan di rumah.";

export const journey: Journey = {
  title: "A homeroom teacher writes about a pupil, and the guardian reads it",
  async walk(phone, step) {
    await step("a note for the report", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.tap("Guru");
      await phone.tap("Perwalian");
      await phone.tap("Sebagai wali di kelas B");
      await phone.tap("Catatan Wali Kelas");
      await phone.tap("Hafidz Hakim");
      await phone.types("Catatan", NOTE);
      await phone.tap("Simpan");
      await phone.sees("Catatan berhasil disimpan", "Catatan Raport B");
    });

    await step("an evaluation of the month's work, of which the guardians are told once", async () => {
      await phone.tap("Kembali");
      await phone.tap("Penilaian LKS");
      await phone.tap("Hafidz Hakim");
      await phone.tap("Penilaian");
      await phone.tap("Pilih Tema");
      await phone.tap("Berhitung");
      await phone.types("Nilai", "88");
      await phone.tap("Kirim notifikasi kepada Wali", true);
      await phone.tap("Simpan");
      await phone.sees("Tema : Berhitung", "88", "Notifikasi telah dikirim kepada wali Hafidz Hakim");
      if (db.notices.length !== 1) throw new Error(`The guardians were told ${db.notices.length} times.`);
    });

    await step("the guardian finds both", async () => {
      await phone.page.goto(phone.address);
      await signsOut(phone);
      await signsIn(phone, "0812 0000 0201");
      await phone.tap("Profil");
      await phone.tap(/Pemberitahuan/);
      await phone.sees("Hafidz Hakim mendapat nilai 88 untuk Berhitung.");
      await phone.tap("Kembali");
      await phone.tap("Beranda");
      await phone.tap("Hafidz Hakim");
      await phone.tap(/^Nilai, /);
      await phone.tap("Tahunan");
      await phone.scrollsTo(NOTE);
    });
  },
};

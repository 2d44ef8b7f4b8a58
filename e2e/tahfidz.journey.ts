import { next } from "../backend/faults";
import { db } from "../backend/state";
import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import { picks } from "./picks";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "An ustadz notes what a pupil recites, and the guardian answers",
  needs: "browser", // to lower the window, as a keyboard does
  async walk(phone, step) {
    await step("a study group is made, and pupils join it", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.tap("Ustadz");
      await phone.tap("Mengaji");
      await phone.sees("Belum ada majelis.");
      await phone.tap("Buat Majelis");
      await phone.types("Masukkan Nama Majelis", "Halaqah Subuh");
      await phone.tap("Qur'an");
      await phone.tap("Kitab");
      await phone.tap("Simpan");
      await phone.tap("Halaqah Subuh");
      await phone.sees("Belum ada Santri di majelis ini.");
      await phone.tap("Tambah Anggota Majelis");
      await phone.types(/^Cari/, "2026006");
      await phone.tap("Hafidz Hakim");
      await phone.tap("Ilham Ramadhan");
      await phone.tap("Simpan ( 2 terpilih )");
      await phone.sees("20260063 / SMP Baitul Vanora", "Ilham Ramadhan");
    });

    await step("a pupil gets a target", async () => {
      await phone.tap("Hafidz Hakim");
      await phone.sees("Belum ada target.");
      await phone.tap("Tambah Target");
      await phone.types("Tema Mengaji", "Juz Dua");
      await phone.tap("Menghafal");
      await phone.types("Mulai dari Halaman", "21");
      // A tap beside the sheet, as a thumb easily makes one, must not close it.
      await phone.page.touchscreen.tap(195, 40);
      if ((await phone.page.getByLabel("Juz", { exact: true }).inputValue()) !== "2")
        throw new Error("It isn't juz 2.");
      await phone.tap("Simpan");
      await phone.sees("Mulai Dari Halaman 21 , Juz 2");
    });

    await step("each recitation goes on where the last one ended", async () => {
      await phone.tap("Juz Dua");
      await phone.sees("Belum ada laporan progress.");
      await phone.tap("Tambah Progress");
      await phone.tap("Simpan");
      await phone.sees("Progress berhasil dibuat", "1.55 Juz, Halaman 22 - 31");
      await phone.tap("Tambah Progress");
      const proposed = await phone.page.getByLabel("Dari Halaman", { exact: true }).inputValue();
      if (proposed !== "32") throw new Error(`It proposes page ${proposed}.`);
    });

    await step("a lost reply makes no second recitation", async () => {
      next("POST", "/progress/v2", "lose");
      await phone.tap("Simpan");
      await phone.sees(/koneksi|gangguan/);
      await phone.tap("Simpan");
      await phone.sees("2.05 Juz, Halaman 32 - 41");
      if (db.recitations.progress.length !== 2) throw new Error(`${db.recitations.progress.length} were noted.`);
    });

    await step("whoever was ill needs a note, which a low phone shows, too", async () => {
      const size = phone.page.viewportSize() ?? { width: 390, height: 844 };
      await phone.page.setViewportSize({ width: 360, height: 560 });
      await phone.tap("Tambah Progress");
      // Waits until the sheet is open.
      await phone.sees("Simpan");
      await picks(phone, "Kehadiran", "Sakit");
      await phone.tap("Simpan");
      await phone.sees("*Catatan tidak boleh kosong");
      await phone.page.keyboard.type("Demam");
      await phone.tap("Simpan");
      await phone.sees("Sakit", "Catatan : Demam");
      await phone.page.setViewportSize(size);
    });

    await step("what was seen before still shows without a signal", async () => {
      await phone.tap("Kembali");
      await phone.tap("Kembali");
      await phone.isOffline(true);
      await phone.tap("Hafidz Hakim");
      await phone.sees("Mulai Dari Halaman 21 , Juz 2");
      await phone.isOffline(false);
      for (const _ of "1234") await phone.tap("Kembali");
    });

    await step("the guardian reads it, and answers", async () => {
      await signsOut(phone);
      await signsIn(phone, "081200000201");
      await phone.tap("Hafidz Hakim");
      await phone.tap("Mengaji");
      await phone.sees("Qur'an", "Kitab", "Ubudiyah");
      await phone.seesNo("Tambah Target");
      await phone.tap("Juz Dua");
      await phone.tap("Komentar");
      await phone.types("Masukkan Komentar Anda Tentang Hal Tersebut", "Alhamdulillah");
      await phone.tap("Tambah Komentar");
      await phone.sees("- Alhamdulillah");
    });
  },
};

import { db } from "../backend/state";
import { formatDateTime } from "../src/helpers/dates";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

const SICK = { student: 51, name: "Hafidz Anwar" };

export const journey: Journey = {
  title: "A teacher scores a lesson's pupils",
  async walk(phone, step) {
    await step("a competence of knowledge, from the pupil's row", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.page.goto(`${phone.address}/development/lesson`);
      await phone.tap("VII-A");
      await phone.tap("Evaluate");
      await phone.tap("Penilaian Abdullah Kurniawan");
      await phone.tap("Tambah Penilaian");
      await phone.tap("Pilih Kompetensi Dasar");
      await phone.page.getByText(/Matematika|bilangan/i).last().tap();
      await phone.types("nilai", "85");
      await phone.tap("Simpan");
      await phone.sees("Penilaian berhasil disimpan", "Penilaian Harian");
    });

    await step("who is sick isn't judged", async () => {
      const date = formatDateTime(new Date(), "YYYY-MM-DD");
      for (const lesson of [102, 202, 302, 402, 502, 602, 702])
        db.attendance.push({ lesson, date, student: SICK.student, status: "sick" });
      await phone.tap("Kembali");
      await phone.tap("Jurnal Penilaian Harian");
      await phone.tap("Penilaian");
      await phone.tap(SICK.name);
      await phone.sees("Tidak dapat melakukan penilaian harian pada siswa yang tidak hadir.", "Pilih Siswa/Siswi");
    });
  },
};

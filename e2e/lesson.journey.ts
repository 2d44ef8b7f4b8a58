import { timetable } from "../backend/data/lessons";
import { db } from "../backend/state";
import { formatDateTime } from "../src/helpers/dates";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

const VII_A = 201;
const HAFIDZ = 51;

/** Marks a pupil of class VII-A as sick today. */
function isSick(student: number) {
  const date = formatDateTime(new Date(), "YYYY-MM-DD");
  for (const { id: lesson, class_id } of timetable())
    if (class_id === VII_A) db.attendance.push({ lesson, date, student, status: "sick" });
}

export const journey: Journey = {
  title: "A teacher scores the pupils of a lesson",
  async walk(phone, step) {
    await step("a competence is scored from the pupil's row", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.tap("Guru");
      await phone.tap("Mengajar");
      await phone.tap("Kelas VII-A");
      await phone.tap("Penilaian");
      await phone.tap("Penilaian Abdullah Kurniawan");
      await phone.tap("Tambah Penilaian");
      await phone.tap("Pilih Kompetensi Dasar");
      await phone.tap("Memahami dasar Matematika");
      await phone.types("nilai", "85");
      await phone.tap("Simpan");
      await phone.sees("Penilaian berhasil disimpan", "Penilaian Harian", "Memahami dasar Matematika");
    });

    await step("whoever is sick can't be judged for the day", async () => {
      isSick(HAFIDZ);
      await phone.tap("Kembali");
      await phone.sees("Penilaian Siswa");
      await phone.tap("Kembali");
      await phone.tap("Jurnal Penilaian Harian");
      await phone.tap("Penilaian");
      await phone.tap("Hafidz Anwar");
      await phone.sees("Tidak dapat melakukan penilaian harian pada siswa yang tidak hadir.", "Pilih Siswa/Siswi");
    });

    await step("whoever is there is judged, and the list is where it was", async () => {
      await phone.tap("Zahra Ramadhan");
      await phone.types("Nilai", "80");
      await phone.tap("Simpan");
      await phone.sees(
        "Penilaian Harian Zahra Ramadhan berhasil di buat.",
        "Pilih Siswa/Siswi",
        "Zahra Ramadhan",
        "80",
      );
    });

    await step("a second look changes the score", async () => {
      await phone.tap("Zahra Ramadhan");
      await phone.types("Nilai", "85");
      await phone.tap("Simpan");
      await phone.sees("Penilaian Harian Zahra Ramadhan berhasil di update.", "85");
      await phone.tap("Kembali");
      await phone.sees("Jurnal Penilaian Harian", "Zahra Ramadhan", "85");
    });
  },
};

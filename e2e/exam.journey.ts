import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

const ANSWER = "Kamar mandi di asrama putra";

export const journey: Journey = {
  title: "A guardian answers exams, and whoever signs in next finds nothing of them",
  async walk(phone, step) {
    const opensExams = async (child: string) => {
      await phone.tap(child);
      for (const name of ["Lainnya", "Ujian"]) {
        await phone.sees(name);
        await phone.tap(name);
      }
      await phone.sees("Ujian Siswa");
    };
    const goesHome = async (...titles: string[]) => {
      for (const title of [...titles, "Ujian Siswa", "Lainnya", "Kartu Santri"]) {
        await phone.sees(title);
        await phone.tap("Kembali");
      }
    };
    const begins = async (exam: string) => {
      await phone.tap(exam);
      await phone.sees("Keluar");
      await phone.tap("Selanjutnya");
      await phone.sees("Pertanyaan ke 1 dari 3");
    };

    await step("a question that isn't answered isn't passed", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await opensExams("Hafidz Hakim");
      await begins("Evaluasi Kegiatan Pesantren");
      await phone.tap("Selanjutnya");
      await phone.sees("Harap Melengkapi Jawaban Anda");
    });

    await step("an exam that was left half-way still has its answers", async () => {
      for (const words of ["Ya", "Selanjutnya", "Mengaji", "Kesenian", "Selanjutnya"]) await phone.tap(words);
      await phone.types("Jawaban Anda", ANSWER);
      await phone.page.goBack();
      await phone.sees("Lanjut Mengisi Survei?");
      await phone.tap("Tidak");
      await begins("Evaluasi Kegiatan Pesantren");
      await phone.tap("Selanjutnya");
      await phone.tap("Selanjutnya");
      await phone.sees(ANSWER);
    });

    await step("nobody is thanked before the answers have arrived", async () => {
      await phone.isOffline(true);
      await phone.tap("Selesai");
      await phone.sees(/Tidak ada koneksi internet, silahkan/, ANSWER);
      await phone.isOffline(false);
      await phone.tap("Selesai");
      await phone.sees("Terimakasih Telah Mengikuti Evaluasi Kegiatan Pesantren");
      await phone.tap("Lihat Ujian Lain");
      await goesHome();
    });

    await step("the other child has no exam, but a way to the answers", async () => {
      await opensExams("Hana Wijaya");
      await phone.tap("Lihat Riwayat Quiz Anda");
      await phone.tap("Evaluasi Kegiatan Pesantren");
      await phone.sees("Ya", "Mengaji", "Kesenian", ANSWER);
      await phone.tap("Kembali");
      await goesHome("Riwayat Ujian");
    });

    await step("who signs out leaves nothing of the children, and no answers for the next user", async () => {
      await opensExams("Hafidz Hakim");
      await begins("Survei Layanan Asrama");
      for (const words of ["Setiap bulan", "Kembali", "Keluar", "Tidak"]) await phone.tap(words);
      await goesHome();
      await signsOut(phone);
      const left = await phone.page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
      const traces = left.match(/Hafidz|Hana|Setiap bulan|answer/g);
      if (traces) throw new Error(`The phone still knows ${traces}`);
      await signsIn(phone, "0812 0000 0214");
      await opensExams("Zaki Firdaus");
      await begins("Survei Layanan Asrama");
      await phone.tap("Selanjutnya");
      await phone.sees("Harap Melengkapi Jawaban Anda");
    });

    await step("whoever taps everything twice sees each question, and hands nothing in by mistake", async () => {
      await phone.tap("Setiap bulan");
      await phone.tap("Selanjutnya", true);
      await phone.sees("Pertanyaan ke 2 dari 3");
      await phone.tap("Selanjutnya", true);
      await phone.sees("Pertanyaan ke 3 dari 3", "Selesai");
    });
  },
};

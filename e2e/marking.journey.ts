/*
 * Walks a teacher through marking a class and writing its journal, then signs in as a guardian to
 * read the outcome. The steps share one phone and build on each other: marks set in the second
 * step have to survive a search, a failed save and a half-way return until the fourth step saves
 * them. That save is checked in `db` itself and not just on the screen. The last step depends on
 * it too, as it looks for the sick day on the guardian's side.
 */
import { db } from "../backend/state";
import { signsIn, signsOut } from "./changesUser";
import { chooses } from "./chooses";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { picks } from "./picks";
import { signedIn } from "./signedIn";

/**
 * `db` holds pupils by id while the screen shows names, so the check after saving needs these
 * three.
 */
const HAFIDZ = 63;
const ZAKI = 66;
const ZAHRA = 72;

const SEARCH = "Cari NIS atau Nama disini ...";
const LOSS = "Siswa yang tidak hadir, Penilaian Harian akan dihapus.";

/**
 * The button's label contains the present status, so `from` has to be what the row shows now, or
 * the button is not found. Waiting for the new label makes sure that the mark has arrived before
 * the next step.
 */
async function marks(phone: Phone, name: string, from: string, to: string) {
  await picks(phone, `Status ${name}: ${from}`, to);
  await phone.sees(`Status ${name}: ${to}`);
}

/**
 * Saving takes two taps, with a warning between them. The step with the failed save does the same
 * by hand, because it cuts the connection in between.
 */
async function saves(phone: Phone) {
  await phone.tap("Simpan");
  await phone.sees(LOSS);
  await phone.tap("Lanjutkan");
}

export const journey: Journey = {
  title: "A teacher marks a class on a bad line and writes the journal; the guardian reads what was marked",
  async walk(phone, step) {
    await step("the day's lessons, the earliest first", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.tap("Guru");
      await phone.tap("Mengajar");
      await phone.sees("Kelas Anda", "Kelas VII-B", "Kelas VII-A");
      const rooms = await phone.page.getByText(/^Kelas VII-/).allInnerTexts();
      // `sees` is given the names without regard to their order, so the order is compared here.
      // VII-B has the earlier lesson and comes first in spite of its name.
      if (rooms.join() !== "Kelas VII-B,Kelas VII-A") throw new Error(`The order is ${rooms}`);
      await phone.tap("Kelas VII-B");
      await phone.sees("Absensi Peserta Didik", "Absensi Pendidik", "Jurnal Kemajuan Kelas", "Jurnal Penilaian Harian");
    });

    await step("marks outlast a search and a failed save", async () => {
      await phone.tap("Absensi Peserta Didik");
      await phone.sees("Absensi Siswa", "Status Hafidz Hakim: Hadir");
      // Zaki stands at the end of the list, where his menu has to open upwards.
      await marks(phone, "Zaki Wijaya", "Hadir", "Telat");
      await marks(phone, "Hafidz Hakim", "Hadir", "Sakit");
      // The search by number leaves Zahra's row and hides Hafidz, whose mark must not be lost by
      // that. It also makes the note below go to Zahra.
      await phone.types(SEARCH, "20260072");
      await phone.seesNo("Hafidz Hakim");
      await marks(phone, "Zahra Saputra", "Hadir", "Ijin");
      await phone.types("Klik untuk menambah catatan", "pulang");
      await phone.tap("Simpan");
      await phone.sees(LOSS);
      // The line is cut after the warning and before the confirmation, so it is the saving itself
      // that fails.
      await phone.isOffline(true);
      await phone.tap("Lanjutkan");
      await phone.sees("Tidak ada koneksi internet, silahkan periksa koneksi anda.");
      await phone.tap("Hapus pencarian");
      await phone.sees("Status Hafidz Hakim: Sakit");
    });

    await step("whoever goes back half-way is asked first", async () => {
      await phone.tap("Kembali");
      // Chooses to stay, after which the question is gone and the marks are as before.
      await phone.tap("Lanjut Mengisi");
      await phone.seesNo("Anda yakin ingin keluar ?");
      await phone.sees("Status Hafidz Hakim: Sakit");
    });

    await step("the whole class is saved", async () => {
      await phone.isOffline(false);
      await saves(phone);
      await phone.sees("Absensi berhasil disimpan !!!");
      await phone.tap("Selesai");
      // Turns each row into a text such as "63 sick" or "72 excused pulang"; `trim` removes the
      // space that a missing note leaves behind.
      const held = db.attendance.map(({ student, status, notes }) => `${student} ${status} ${notes ?? ""}`.trim());
      const present = held.filter((one) => one.endsWith("present")).length;
      const others = held.filter((one) => !one.endsWith("present")).join();
      // Nine present and three others make twelve pupils. The others are expected in the order in
      // which `db` holds them, not in the order of marking, which began with Zaki.
      if (present !== 9 || others !== `${HAFIDZ} sick,${ZAKI} late,${ZAHRA} excused pulang`)
        throw new Error(`The service holds ${held.join(", ")}`);
    });

    await step("the journal is written once", async () => {
      await phone.tap("Kembali");
      await phone.tap("Jurnal Kemajuan Kelas");
      // Saving the empty form has to ask for the curriculum first.
      await phone.tap("Simpan");
      await phone.sees("Pilih Kurikulum terlebih dahulu");
      await phone.tap("Pilih Kurikulum");
      await phone.tap("Kurikulum Merdeka");
      await phone.tap("Pilih Kompetensi Dasar");
      await phone.tap("Memahami dasar Matematika");
      await phone.tap("Selesai");
      await phone.types("Deskripsi", "Semua mengerjakan tugas");
      await phone.tap("Tambah Foto");
      await chooses(phone, "Pilih dari galeri", "kelas.png");
      await phone.sees("Hapus foto 1");
      await phone.scrollsTo("Simpan");
      await phone.tap("Simpan");
      await phone.sees("Jurnal berhasil disimpan !!!");
      await phone.tap("Selesai");
      await phone.tap("Kelas VII-B");
      await phone.tap("Jurnal Kemajuan Kelas");
      await phone.sees("Anda telah mengisi jurnal", "Kurikulum : Memahami dasar Matematika");
      // A journal that is written can be read but not saved again, so the button is gone.
      await phone.seesNo("Simpan");
    });

    await step("the guardian finds one more day of sickness", async () => {
      await phone.page.goto(phone.address);
      await signsOut(phone);
      await signsIn(phone, "0812 0000 0201");
      await phone.tap("Hafidz Hakim");
      await phone.tap(/^Presensi/);
      await phone.tap("Kelas");
      // One sick day was there before; the one marked above makes two.
      await phone.sees("Matematika", "Sakit: 2");
    });
  },
};

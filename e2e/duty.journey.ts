import { next } from "../backend/faults";
import { db } from "../backend/state";
import { formatDateTime } from "../src/helpers/dates";
import { chooses } from "./chooses";
import type { Journey } from "./journey";
import { picks } from "./picks";
import { signedIn } from "./signedIn";

const FARABI = 1;

function holds(what: string, count: number, wanted: number) {
  if (count !== wanted) throw new Error(`The service holds ${count} ${what}`);
}

export const journey: Journey = {
  title: "Kitchen, bus and laundry are recorded on the spot",
  camera: "PAKAIAN-63-2",
  async walk(phone, step) {
    /** Taps the first of several things with these words. */
    const taps = (words: string) => phone.page.getByText(words, { exact: true }).first().tap();

    await step("a meal's step needs a photo and, when it failed, an explanation", async () => {
      const pupils = db.students.filter(({ dormitory_id }) => dormitory_id === FARABI).slice(3);
      db.students = db.students.filter((student) => !pupils.includes(student));
      await signedIn(phone, "0812 0000 0209");
      await phone.standsAt(-7.0499, 110.39);
      await phone.open();
      await phone.tap("Petugas Katering");
      await phone.tap("Katering");
      await picks(phone, "Asrama Al-Farabi: Pengembalian Alat", "Diantar");
      await phone.tap("Simpan");
      await phone.sees("Harap ambil foto untuk melanjutkan");
      await chooses(phone, "Tambah Foto", "makanan.png");
      await phone.sees("Perbesar foto 1");
      await phone.tap("Gagal");
      await phone.tap("Simpan");
      await phone.sees("Harap isi catatan");
      await phone.tap("Sukses");
    });

    await step("ten taps and a lost reply record it once", async () => {
      next("POST", "/catering", "lose");
      const save = phone.page.getByRole("button", { name: "Simpan" });
      await save.evaluate((button: HTMLElement) => {
        for (let times = 0; times < 10; times++) button.click();
      });
      await phone.sees(/^Tidak ada koneksi|^Sistem/, "Perbesar foto 1", "Simpan");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan");
      await phone.sees("Asrama Al-Farabi: Diantar");
      holds("steps", db.meals.flatMap(({ status_logs }) => status_logs).length, 1);
    });

    await step("the history has its one line", async () => {
      await phone.tap("Riwayat");
      await phone.tap("Lihat Riwayat");
      await phone.sees("Riwayat Status Asrama Al-Farabi", "Klik untuk melihat foto", "Catatan : -");
      const day = formatDateTime(new Date(), "dddd, DD-MM-YYYY");
      await phone.sees(new RegExp(`^Katering berstatus Diantar pada ${day} \\d\\d:\\d\\d$`));
      await phone.tap("Tutup");
      for (let back = 0; back < 3; back++) await phone.tap("Kembali");
    });

    await step("a drive goes on once all three pupils are marked", async () => {
      await phone.tap("Sopir");
      await phone.tap("Penjemputan");
      await taps("Jemput"); // the first dormitory, Asrama Al-Farabi
      const [first, second, third] = db.students.filter(({ dormitory_id }) => dormitory_id === FARABI);
      const marks = async (name = "", mark: string) => {
        await picks(phone, `${name}: Belum`, mark);
        await phone.sees(`${name}: ${mark}`);
      };
      await phone.types("Cari NIS atau Nama disini ...", first?.nis ?? "");
      await phone.seesNo(`${second?.name}: Belum`);
      await marks(first?.name, "Sukses");
      await phone.tap("Lanjutkan");
      await phone.sees("Harap isi absen semua Santri");
      await phone.tap("Hapus pencarian");
      await marks(second?.name, "Sukses");
      await marks(third?.name, "Gagal");
      await phone.tap("Lanjutkan");
      await phone.sees("Lokasi anda saat ini");
      await phone.tap("Selesai");
      await phone.sees("Harap isi bukti pengantaran");
      await chooses(phone, "selfie.png", "mobil.png");
      await phone.sees("Hapus foto");
      await phone.tap("Selesai");
      await phone.seesNo("Selesai");
      holds("runs", db.runs.length, 1);
    });

    await step("the history counts the pupils of the drive", async () => {
      await taps("Lihat semua");
      await phone.sees(/^Penjemputan pada /, "2 dari 3 Santri berhasil dijemput.", "Dibuat oleh Joko Susanto");
      await phone.tap("Kembali");
      await phone.tap("Kembali");
    });

    await step("a garment is hung out to dry", async () => {
      await phone.tap("Petugas Laundry");
      await phone.tap("Cucian");
      await phone.sees("Pilih asrama terlebih dahulu");
      await phone.tap("Pilih Asrama");
      await phone.seesNo("Asrama Khadijah");
      await phone.tap("Asrama Ibnu Sina");
      await phone.types("Cari NIS atau Nama disini ...", "Hafidz Hakim");
      await phone.tap(/^20260063/);
      await phone.tap("PAKAIAN-63-1: Dipacking");
      await phone.tap("Dijemur", true);
      await phone.sees("baju koko - Hafidz Hakim", "Bukti laundry (Opsional)");
      await phone.tap("Simpan");
      await phone.sees(/^Pakaian dengan kode PAKAIAN-63-1 berhasil Dijemur pada /);
      await phone.tap("Kembali");
      await phone.tap("Kembali");
    });

    await step("a label that lies before the camera is looked up once, and leads to washing with a photo", async () => {
      let checks = 0;
      phone.page.on("request", (request) => {
        if (request.url().endsWith("student/check") && request.method() === "POST") checks++;
      });
      await phone.tap("Scan Pakaian");
      await phone.sees("seragam putih - Hafidz Hakim", "Bukti laundry (Wajib)");
      await phone.tap("Simpan");
      await phone.sees("Harap isi foto Bukti Laundry");
      holds("washings", db.washings.length, 1);
      if (checks !== 1) throw new Error(`The label was looked up ${checks} times`);
    });
  },
};

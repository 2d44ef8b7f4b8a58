import { backend } from "../backend/app";
import { db } from "../backend/state";
import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { signedIn } from "./signedIn";

const ahmad = "0812 0000 0202"; // teacher
const slamet = "0812 0000 0208"; // security officer
const ratna = "0812 0000 0207"; // paramedic
const wahyu = "0812 0000 0214"; // Zaki's guardian
const ZAKI = 90;

const recordsOf = (kind: string) => db.records.filter((one) => one.kind === kind && one.student_id === ZAKI);

/** Gives the phone to another person, who signs in. */
async function handsOver(phone: Phone, number: string) {
  await phone.page.goto(phone.address);
  await signsOut(phone);
  await signsIn(phone, number);
}

/** Goes from the home screen to the records that staff in this role have written about Zaki. */
async function opensRecords(phone: Phone, role: string, feature: string) {
  for (const words of [role, feature]) await phone.tap(words);
  await phone.types(/^Cari NIS/, "20260090");
  await phone.seesNo("20260001 / SD Baitul Vanora");
  await phone.tap(/^20260090/);
  await phone.sees(feature, "Satu Bulan");
}

async function opensGuardiansList(phone: Phone, list: string) {
  await phone.tap(/^Zaki/);
  await phone.tap("Lainnya");
  await phone.tap(list);
}

async function choosesNow(phone: Phone) {
  await phone.tap(/Pilih Tanggal dan Waktu$/);
  await phone.tap("Pilih");
  await phone.seesNo("Pilih");
}

export const journey: Journey = {
  title: "Staff write down what a school must remember of a child",
  async walk(phone, step) {
    await step("a teacher asks for a permit, and is told what is missing", async () => {
      await signedIn(phone, ahmad);
      await phone.page.goto(phone.address);
      await opensRecords(phone, "Guru", "Perizinan");
      await phone.sees("Log Izin Siswa", "Belum Ada Perizinan");
      await phone.tap("Tambah");
      await phone.tap("Simpan");
      await phone.sees("*Data wajib diisi");
      const missing = await phone.count("*Data wajib diisi");
      if (missing !== 3) throw new Error(`${missing} fields are said to be missing.`);
      await phone.types("Alasan", "Acara keluarga");
      await phone.types("Catatan", "Dijemput ayah");
      await phone.tap(/^Dari, /);
      const later = new Date(Date.now() + 7 * 3_600_000 + 60_000).toISOString().slice(0, 16);
      await phone.types("Tanggal dan waktu", later);
      await phone.tap("Pilih");
      await phone.seesNo("Pilih");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan");
      await phone.sees("Acara keluarga", "Dijemput ayah", "Menunggu Persetujuan");
    });

    await step("a security officer at the gate says no, and why", async () => {
      await handsOver(phone, slamet);
      await opensRecords(phone, "Keamanan", "Perizinan");
      await phone.tap("Tandai Selesai");
      await phone.tap("Pilih Mahrom");
      await phone.sees("Wali Santri Belum Menambahkan Mahrom");
      await phone.tap("Pilih Status Izin, Diizinkan");
      await phone.tap("Ditolak");
      await phone.types("Catatan", "Ujian");
      await phone.tap("Simpan");
      await phone.sees("Izin Ditolak", "Alasan Penolakan - Ujian");
    });

    await step("the guardian answers, and the teacher reads it and can't change the permit any more", async () => {
      await handsOver(phone, wahyu);
      await opensGuardiansList(phone, "Perizinan");
      await phone.tap("Komentar");
      await phone.types("Masukkan Komentar Anda Tentang Hal Tersebut", "Baik");
      await phone.tap("Tambah Komentar");
      await phone.seesNo("Tambah Komentar");
      await handsOver(phone, ahmad);
      await opensRecords(phone, "Guru", "Perizinan");
      await phone.sees("Izin Ditolak", "Alasan Penolakan - Ujian", "Komentar Wali :", "- Baik");
      await phone.seesNo("Hapus laporan");
    });

    await step("a checkup that is kept from the guardian stays so when a word is mended", async () => {
      await handsOver(phone, ratna);
      await opensRecords(phone, "Paramedis", "Kesehatan");
      await phone.tap("Tambah");
      await phone.tap("Jenis Penanganan, Ringan");
      await phone.tap("Sedang");
      for (const [label, text] of Object.entries({
        Penyakit: "Demam",
        Diagnosa: "Flu",
        Obat: "Madu",
        Catatan: "Tidur",
      }))
        await phone.types(label, text);
      await choosesNow(phone);
      await phone.tap("Kirim notifikasi ke orangtua / wali santri.");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan");
      await phone.tap("Kembali");
      await phone.tap(/^20260090/);
      await phone.tap("Penyakit : Demam");
      await phone.types("Penyakit", "Demam tinggi");
      const tick = phone.page.getByRole("checkbox", { name: /^Kirim notifikasi/ });
      if (await tick.isChecked()) throw new Error("The tick is set again.");
      await phone.tap("Simpan");
      await phone.sees("Penyakit : Demam tinggi");
      await handsOver(phone, wahyu);
      await opensGuardiansList(phone, "Kesehatan");
      await phone.sees("Tidak Ada Data");
    });

    await step("a colleague's checkup can be read alone", async () => {
      Object.assign(recordsOf("medical")[0] ?? {}, { doctor_uid: 9 });
      await handsOver(phone, ratna);
      await opensRecords(phone, "Paramedis", "Kesehatan");
      await phone.tap("Penyakit : Demam tinggi");
      await phone.page.waitForTimeout(500);
      await phone.seesNo("Hapus laporan", "Simpan");
    });

    await step("an offence whose reply is lost is there once, after another try", async () => {
      await handsOver(phone, slamet);
      await opensRecords(phone, "Keamanan", "Pelanggaran");
      await phone.tap("Tambah");
      await phone.types("Jenis Pelanggaran", "Terlambat");
      await phone.types("Deskripsi Pelanggaran", "Pukul 21.40");
      await phone.types("Tindak Lanjut", "Teguran");
      await choosesNow(phone);
      backend.next("POST", "/security/offense", "lose");
      const save = phone.page.getByRole("button", { name: "Simpan" });
      await save.evaluate((button) => {
        for (let taps = 0; taps < 10; taps++) (button as unknown as { click: () => void }).click();
      });
      await phone.sees(/gangguan|koneksi/);
      await phone.sees("Simpan");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan");
      await phone.sees("Terlambat");
      if (recordsOf("security").length !== 1) throw new Error("The offence isn't there once.");
    });

    await step("an offence that the service refuses stays in the form, and is saved with the next tap", async () => {
      await phone.tap("Terlambat");
      await phone.types("Tindak Lanjut", "Surat kepada wali");
      backend.next("PATCH", "/security/offense", "refuse", "Layanan sedang sibuk.");
      await phone.tap("Simpan");
      await phone.sees("Layanan sedang sibuk.", "Simpan");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan");
      await phone.sees("Tindak Lanjut : Surat kepada wali");
    });
  },
};

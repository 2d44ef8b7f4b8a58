import { backend } from "../backend/app";
import { decideAlumnus } from "../backend/services/alumni";
import { db } from "../backend/state";
import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { signedIn } from "./signedIn";

const siti = "0812 0000 0201"; // left the SMA in 2008
const laila = "0812 0000 0206"; // an alumna whom the institution knows

async function chooses(phone: Phone, field: string, choice: string) {
  await phone.tap(field);
  await phone.scrollsTo(choice);
  await phone.tap(choice);
  await phone.seesNo("Tutup");
}

/** Collects all replies of the services from now on. */
function replies(phone: Phone): string[] {
  const texts: string[] = [];
  phone.page.on(
    "response",
    (response) =>
      void response.text().then(
        (text) => texts.push(text),
        () => {},
      ),
  );
  return texts;
}

export const journey: Journey = {
  title: "A former pupil registers, and finds an old schoolmate",
  needs: "browser", // to see WhatsApp open in another tab
  async walk(phone, step) {
    await step("a step that lacks something says so under each field", async () => {
      await signedIn(phone, siti);
      await phone.open();
      await phone.tap("Pilih Peran");
      await phone.tap("Alumni");
      await phone.tap("Daftar Sekarang");
      await phone.tap("Selanjutnya");
      await phone.page.getByText("*Data wajib diisi").nth(2).waitFor();
    });

    await step("the student number fills the form from the school's records", async () => {
      await chooses(phone, "Pilih Sekolah", "SMA Baitul Vanora");
      await phone.types("NIS (Abaikan jika tidak ingat)", "20050017");
      await phone.tap("Cek NIS");
      await phone.sees("Apakah Ini Anda ?", "Alumni Tahun : 2008");
      await phone.tap("Gunakan Data");
      await phone.sees("2005", "2008");
      await phone.seesNo("Gunakan Data");
      await phone.tap("Selanjutnya");
    });

    await step("the other steps are filled in", async () => {
      await phone.sees("1990/04/12");
      await chooses(phone, "Pilih Pendidikan Terakhir", "S1");
      await chooses(phone, "Pilih Status Pernikahan", "Menikah");
      await phone.tap("Selanjutnya");
      await chooses(phone, "Pilih Kegiatan", "Wirausaha");
      await phone.types("Penjelasan Wirausaha", "Toko kue");
      await phone.types("Lokasi Usaha", "Gunungpati");
      await phone.tap("Selanjutnya");
      await phone.types("Link Instagram (Tidak Wajib)", "siti.kue");
      await phone.tap("Selanjutnya");
      await phone.types("Alamat Saat Ini", "Jalan Melati 12");
    });

    await step("a point on the map names the village", async () => {
      await phone.standsAt(-7.05, 110.39);
      await phone.tap("Tandai Alamat Anda");
      await phone.sees("Latitude: -7.05");
      await phone.tap("Pilih");
      await phone.sees("Jawa Tengah, KOTA SEMARANG, Gunungpati, Sekaran");
    });

    await step("the phone's way back asks first", async () => {
      await phone.page.goBack();
      await phone.sees("Anda yakin ingin keluar ?");
      await phone.tap("Lanjut Mengisi");
      await phone.seesNo("Anda yakin ingin keluar ?");
    });

    await step("after a lost reply the next tap finds the request, which is there once", async () => {
      backend.next("POST", "alumni/request", "lose");
      await phone.tap("Selesai");
      await phone.sees(/Connection Timeout/, "Selesai");
      await phone.tap("Selesai");
      await phone.sees("Berhasil mengajukan pendaftaran alumni, silahkan menunggu hingga disetujui");
      const sent = db.alumni
        .filter(({ user_id }) => user_id === 1)
        .map(({ status, year_end }) => `${status} ${year_end}`);
      if (sent.join() !== "waiting 2008") throw new Error(`The institution holds: ${sent}`);
    });

    await step("the form that is opened again says that the request is being checked", async () => {
      await phone.tap("Pilih Peran");
      await phone.tap("Alumni");
      await phone.sees("Data anda sedang dalam proses verifikasi");
      for (const name of ["Data Diri", "Kegiatan", "Sosial", "Alamat"]) {
        await phone.tap("Selanjutnya");
        await phone.sees(name);
      }
      await phone.sees("Jawa Tengah, KOTA SEMARANG, Gunungpati, Sekaran");
      await phone.seesNo("Selesai", "Selanjutnya");
      await phone.page.goBack();
      await phone.sees("Profil");
    });

    await step("once the institution has agreed, her profile opens", async () => {
      decideAlumnus(siti, "approved");
      await phone.tap("Pilih Peran");
      await phone.tap("Alumni");
      await phone.sees("Profil Alumni", "Bekerja sebagai Wirausaha (Toko kue) di Gunungpati");
      await phone.tap("Kembali");
    });

    await step("the phone goes to an old schoolmate of hers", async () => {
      await signsOut(phone);
      await signsIn(phone, laila);
      await phone.sees("Lihat Tabungan");
    });

    const heard = replies(phone);
    await step("the schoolmate finds her and asks for contact", async () => {
      await phone.tap("Alumni");
      await phone.tap("Cari Alumni");
      await phone.types("Cari nama...", "Siti");
      await phone.sees("Alumni SMA Baitul Vanora tahun 2008");
      await phone.seesNo("Arif Budiman");
      await phone.tap("Tambah Siti Rahmawati");
      await phone.sees("Siti Rahmawati:");
      if (await phone.page.getByRole("button", { name: "Kirim" }).isEnabled())
        throw new Error("An empty message can be sent.");
      await phone.types("Pesan", "Satu angkatan?");
      await phone.tap("Kirim");
      await phone.seesNo("Kirim");
    });

    await step("her number isn't shown before she has agreed", async () => {
      await phone.tap("Daftar Kontak");
      await phone.sees(/^Permintaan kontak ke/, "Pesan: Satu angkatan?");
      if (heard.some((text) => text.includes("6281200000201"))) throw new Error("A reply holds Siti's number.");
    });

    await step("she agrees, and writes to her schoolmate", async () => {
      await phone.page.goto(phone.address);
      await signsOut(phone);
      await signsIn(phone, siti);
      await phone.tap("Alumni");
      await phone.tap("Cari Alumni");
      await phone.tap("Daftar Kontak");
      await phone.sees(/^Permintaan kontak dari/);
      await phone.tap("Terima Laila Nurhaliza");
      await phone.sees("Aksi berhasil.", /^Terhubung pada /);
      await phone.page.context().route("https://wa.me/**", (route) => route.fulfill({ body: "" }));
      const [chat] = await Promise.all([phone.page.waitForEvent("popup"), phone.tap("WhatsApp Laila Nurhaliza")]);
      await chat.waitForURL(/wa\.me\/6281200000206\?text=Assalamualaikum/);
    });
  },
};

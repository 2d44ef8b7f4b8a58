import { decide } from "../backend/applications";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

/** A guardian who works nowhere yet. */
const siti = "0812 0000 0201";

export const journey: Journey = {
  title: "Somebody asks for a role at school",
  async walk(phone, step) {
    await step("a guardian asks to be a teacher at one school, and learns that it waits", async () => {
      await signedIn(phone, siti);
      await phone.open();
      await phone.tap("Pilih Peran");
      await phone.tap("Guru");
      await phone.sees("Verifikasi Guru");
      await phone.tap("SMA Baitul Vanora");
      await phone.tap("Verifikasi Sebagai Guru");
      await phone.sees("Verifikasi berhasil dikirim.");
      await phone.scrollsTo("Verifikasi sedang di proses");
      await phone.seesNo("Verifikasi Sebagai Guru");
    });

    await step("once the school has agreed, the profile stands in the form's place", async () => {
      decide(siti, "teacher", "approved");
      await phone.tap("Muat ulang");
      await phone.sees("Guru Sekolah", "Anda Belum Melakukan Checkin", "Siti Rahmawati");
      await phone.tap("Kembali");
      await phone.sees("Peran Anda", "Guru");
    });

    await step("an application for work that says nothing isn't sent", async () => {
      await phone.tap("Tambah Peran Anda");
      await phone.tap("Karyawan");
      await phone.tap("Verifikasi Sebagai Karyawan");
      await phone.scrollsTo("Ajukan Verifikasi");
      await phone.tap("Ajukan Verifikasi");
      await phone.page.getByText("*Harap Mengisi Data").nth(4).waitFor();
    });

    await step("a complete application waits for an answer", async () => {
      await phone.types("Nama Depan", "Siti");
      await phone.types("Nama Belakang", "Rahmawati");
      await phone.tap("Pilih Jabatan");
      await phone.tap("Tata Usaha");
      await phone.types("NIP", "1100022001");
      await phone.tap("Pilih Status Kepegawaian");
      await phone.tap("Pegawai Tetap Yayasan");
      await phone.sees("PTY");
      await phone.tap("Ajukan Verifikasi");
      await phone.sees("Permintaan Anda telah kami kirim");
      await phone.tap("Kembali ke Beranda");
      await phone.sees("Pilih Peran Anda");
    });
  },
};

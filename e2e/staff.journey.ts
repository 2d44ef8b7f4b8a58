import { db } from "../backend/state";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

/** Teacher, tutor and guardian of two pupils. */
const maryam = "0812 0000 0215";

export const journey: Journey = {
  title: "A teacher arranges the home screen",
  async walk(phone, step) {
    await step("somebody who isn't verified yet sees their roles and students, but no menu", async () => {
      await signedIn(phone, maryam);
      await phone.open();
      await phone.sees("Rp 0", "Verifikasi Diri", "Peran Anda", "Guru", "Tutor");
      await phone.seesNo("Menu Pilihan");
    });

    await step("a link to verify their number is sent after two pages that say why", async () => {
      await phone.tap("Verifikasi Nomor HP Anda");
      await phone.sees("Mengapa Harus Verifikasi Nomor HP ?");
      await phone.tap("Lanjut");
      await phone.sees("Keamanan Akun");
      await phone.tap("Verifikasi Sekarang");
      await phone.sees("+6281200000215");
      await phone.tap("Kirim");
      await phone.sees("Pesan verifikasi telah dikirim ke nomor WA Anda.");
      await phone.seesNo("Nomor Anda:");
    });

    await step("once the service has approved them, the home screen knows when it is seen again", async () => {
      const account = db.accounts.find(({ name }) => name === "Maryam Hasanah");
      Object.assign(account ?? {}, { verification: "phone", account_kyc: "approved" });
      await phone.tap("Islami");
      await phone.tap("Beranda");
      await phone.sees("Rp 0", "Lihat Tabungan", "Menu Pilihan");
      await phone.seesNo(/^(Verifikasi Nomor HP|Selamat! Verifikasi)/);
    });

    await step("pinned features stand in the menu's order, not in that of pinning", async () => {
      for (const feature of ["Presensi", "Mengajar"]) {
        await phone.tap("Tambah");
        await phone.sees("Tambah ke Menu Utama");
        await phone.tap(feature);
        await phone.seesNo("Tambah ke Menu Utama");
        await phone.sees(feature);
      }
      const left = async (name: string) => (await phone.page.getByText(name, { exact: true }).boundingBox())?.x ?? 0;
      if ((await left("Mengajar")) >= (await left("Presensi"))) throw new Error("Presensi stands before Mengajar");
    });

    await step("a feature of two roles asks for one of them", async () => {
      await phone.tap("Mengajar");
      await phone.sees("Anda akan masuk ke menu Mengajar sebagai ?", "Guru", "Tutor");
      await phone.tap("Tutor");
      await phone.sees("Kegiatan Ekstrakulikuler");
      await phone.tap("Kembali");
      await phone.tap("Kembali");
      await phone.sees("Menu Pilihan");
    });

    await step("a student whose guardian the school hasn't accepted yet stays closed", async () => {
      await phone.scrollsTo("Menunggu Verifikasi");
      await phone.tap("Menunggu Verifikasi");
      await phone.sees("Harap tunggu verifikasi untuk melihat detail Santri.");
    });
  },
};

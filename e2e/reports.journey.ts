import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import { pagesOf, scrolls } from "./scrolls";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A security officer decides on a permit, a counsellor goes through their reports",
  async walk(phone, step) {
    await step("a refusal needs a reason, and then the permit waits no longer", async () => {
      await signedIn(phone, "0812 0000 0208");
      await phone.open();
      await phone.tap("Keamanan");
      await phone.tap("Acara keluarga");
      await phone.tap("Pilih Status Izin");
      await phone.tap("Ditolak");
      await phone.tap("Simpan");
      await phone.sees("Isi catatan mengapa izin ditolak.");
      await phone.types("Catatan", "Ujian");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan", "Permintaan Izin (1)", "Acara keluarga");
    });

    await step("the permit can be decided on again among the week's permits", async () => {
      await phone.tap(/^Permintaan Izin/);
      await phone.sees("Ditolak");
      await phone.tap("Acara keluarga");
      await phone.tap("Pilih Status Izin, Ditolak");
      await phone.tap("Disetujui");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan", "Ditolak");
      await phone.sees("Disetujui");
    });

    await step("a counsellor's reports load as they are read, and no further", async () => {
      await phone.tap("Kembali");
      await phone.tap("Kembali");
      await signsOut(phone);
      await signsIn(phone, "0812 0000 0207");
      await phone.tap("Beranda");
      await phone.tap("Konselor");
      const pages = pagesOf(phone, "/counseling");
      await phone.tap("Konseling Terbaru");
      await phone.sees("Riwayat Konseling", "Adaptasi di asrama (25)");
      for (const topic of ["Adaptasi di asrama (15)", "Adaptasi di asrama (5)", "Manajemen waktu (1)"])
        await scrolls(phone, topic);
      await phone.page.waitForTimeout(500);
      if (pages.join() !== "0,1,2") throw new Error(`The pages ${pages} were asked for.`);
    });

    await step("a changed report shows in the list and on the profile", async () => {
      await scrolls(phone, "Adaptasi di asrama (25)", -1);
      await phone.tap("Adaptasi di asrama (25)");
      await phone.types("Topik", "");
      await phone.tap("Simpan");
      await phone.sees("Edit Konseling", "Isi topik konseling");
      await phone.types("Topik", "Rindu rumah");
      await phone.tap("Simpan");
      await phone.sees("Riwayat Konseling", "Rindu rumah");
      await phone.tap("Kembali");
      await phone.sees("Konseling Terbaru", "Rindu rumah");
    });
  },
};

import type { Journey } from "./journey";

export const journey: Journey = {
  title: "Somebody opens the application for the first time",
  async walk(phone, step) {
    await step("six slides introduce the application", async () => {
      await phone.open("2026-03-02T20:00:00+07:00");
      await phone.sees("Skip");
      for (const title of ["Uang Bekal", "Akademik", /^Syahriyah/, "Cashless System", "LUMORA & DUNAVI"]) {
        await phone.tap("Lanjut");
        await phone.sees(title);
      }
      await phone.tap("Selesai");
    });

    await step("a tour explains the tabs", async () => {
      await phone.sees("Beranda", "Islami", "Loket", "Masuk");
      for (const text of [/menu BERANDA/, /menu ISLAMI/, /Menu LOKET/]) {
        await phone.sees(text);
        await phone.tap("Berikutnya");
      }
      await phone.sees(/^Masuk\/Daftar ke aplikasi/);
      await phone.tap("Selesai");
    });

    await step("another tour begins on the home screen, and can be closed", async () => {
      await phone.sees("Wallet");
      await phone.tap("Tutup");
      await phone.seesNo("Wallet", "Berikutnya");
    });

    await step("the next prayer is tomorrow's, in eight and a half hours", async () => {
      await phone.sees("Subuh", "04:30", /^- 08:2\d:\d\d$/, "Semarang");
    });

    await step("the banners come by in turn", async () => {
      await phone.scrollsTo("Program");
      await phone.sees("Pendaftaran Santri Baru", "Wakaf Serambi Masjid", "Kemah Santri", "Pendaftaran Santri Baru");
    });

    await step("after a restart neither slides nor tours come back", async () => {
      await phone.reload();
      await phone.sees("Beranda", "Subuh");
      await phone.waits(2000);
      await phone.seesNo("Skip", "Berikutnya");
    });

    await step("a strip tells of a lost connection, and one message of its return", async () => {
      await phone.isOffline(true);
      await phone.sees("Tidak ada koneksi internet.");
      await phone.isOffline(false);
      await phone.sees("Internet telah kembali");
      await phone.seesNo("Tidak ada koneksi internet.");
      await phone.waits(6000);
      await phone.seesNo("Internet telah kembali");
      await phone.waits(60_000);
      await phone.seesNo("Internet telah kembali");
    });
  },
};

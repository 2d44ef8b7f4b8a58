import { campusPlace } from "../backend/data/college";
import { db } from "../backend/state";
import { formatDateTime } from "../src/helpers/dates";
import { chooses } from "./chooses";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A lecturer comes to the campus and plans a lecture",
  async walk(phone, step) {
    await step("who stands 111 m away can't check in", async () => {
      await signedIn(phone, "0812 0000 0205");
      await phone.standsAt(campusPlace.lat + 0.001, campusPlace.long);
      const today = new Date();
      today.setHours(15, 0, 0, 0);
      await phone.open(today.getTime());
      await phone.tap("Dosen");
      await phone.tap("Presensi");
      await phone.sees(/^Anda berada 111 meter di luar Area Kampus\./);
      await phone.scrollsTo("CheckIn");
      if (await phone.page.getByRole("button", { name: "CheckIn" }).isEnabled()) throw new Error("CheckIn is enabled");
    });

    await step("on the campus ten taps make one check-in", async () => {
      await phone.standsAt(campusPlace.lat, campusPlace.long);
      await phone.scrollsTo("Muat ulang");
      await phone.tap("Muat ulang");
      await phone.seesNo(/^Anda berada 111 meter/);
      await chooses(phone, "Ketuk untuk mengambil gambar", "selfie.png");
      await phone.scrollsTo("Foto Selfi di Lokasi, terisi");
      const button = phone.page.getByRole("button", { name: "CheckIn" });
      // A trial only waits until the button can be pressed.
      await button.click({ trial: true });
      await button.evaluate((element: HTMLElement) => {
        for (let tap = 0; tap < 10; tap++) element.click();
      });
      await phone.sees("Checkin berhasil");
      if (db.lecturerDays.length !== 1) throw new Error(`The service holds ${db.lecturerDays.length} check-ins`);
    });

    await step("a lecture is planned for tomorrow", async () => {
      await phone.tap("Kembali");
      // The menu's "Tambah" stands above the one that adds a pupil.
      await phone.page.getByText("Tambah", { exact: true }).first().tap();
      await phone.tap("Kampus");
      await phone.seesNo("Tambah ke Menu Utama");
      await phone.tap("Kampus");
      await phone.tap("Presensi");
      await phone.tap("Buat Presensi Mahasiswa");
      const tomorrow = new Date(Date.now() + 24 * 3_600_000);
      await phone.tap(formatDateTime(new Date(), "DD MMMM YYYY"));
      await phone.types("Tanggal", formatDateTime(tomorrow, "YYYY-MM-DD"));
      await phone.tap("Pilih");
      for (const [field, time] of [
        ["Waktu Mulai", "08:00"],
        ["Waktu Selesai", "09:40"],
      ] as const) {
        await phone.tap(new RegExp(`^${field}, `));
        await phone.types("Waktu", time);
        await phone.tap("Pilih");
        await phone.sees(time);
      }
      await phone.tap("Simpan Kelas");
      await phone.sees("Kelas berhasil dibuat", "Jam: 08:00 - 09:40");
    });

    await step("why the day was refused can be read to its end, however long that is", async () => {
      const end_remarks = "Lokasi Anda saat checkout tidak sesuai dengan jadwal mengajar hari ini. ".repeat(20);
      Object.assign(db.lecturerDays[0] ?? {}, { end_status: "rejected", end_remarks });
      await phone.page.goto(phone.address);
      await phone.tap("Dosen");
      await phone.tap("Presensi");
      await phone.sees("Absensi ditolak");
      await phone.scrollsTo("Checkout Ulang");
      await phone.tap("Checkout Ulang");
      await phone.seesNo("Absensi ditolak");
    });
  },
};

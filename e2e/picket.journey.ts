import { db } from "../backend/state";
import { formatDateTime } from "../src/helpers/dates";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

/** The last Friday before today. */
function friday() {
  const day = new Date();
  do day.setDate(day.getDate() - 1);
  while (day.getDay() !== 5);
  return day;
}

export const journey: Journey = {
  title: "A picket officer checks last Friday's lessons",
  async walk(phone, step) {
    await step("a school that lets them check lessons alone keeps its programmes closed", async () => {
      await signedIn(phone, "0812 0000 0208");
      await phone.open();
      await phone.tap("Petugas Piket");
      await phone.tap("Pengecekan Program");
      await phone.tap("SMA Baitul Vanora");
      await phone.sees("Hubungi admin agar memberikan akses kepada anda");
      await phone.tap("Tutup");
      await phone.tap("Kembali");
    });

    await step("a lesson of last Friday is reported for that day", async () => {
      await phone.tap("Pengecekan Kelas");
      await phone.tap("SMP Baitul Vanora");
      await phone.tap(formatDateTime(new Date(), "dddd, DD MMMM YYYY"));
      await phone.types("Tanggal", formatDateTime(friday(), "YYYY-MM-DD"));
      await phone.tap("Pilih");
      await phone.sees(formatDateTime(friday(), "dddd, DD MMMM YYYY"), "06:30 - 07:30");
      await phone.tap("06:30 - 07:30");
      await phone.sees("Ahmad Fauzan", "Offline");
      await phone.tap("Simpan Pengecekan");
      await phone.sees(/^Telah di cek oleh Slamet Riyadi/);
      const days = db.checks.map(({ date }) => date);
      if (days.join() !== formatDateTime(friday(), "YYYY-MM-DD")) throw new Error(`The service holds ${days}`);
    });

    await step("a reported lesson can't be reported again, and the history has one card", async () => {
      await phone.tap("06:30 - 07:30");
      await phone.sees("Telah dicek oleh :", "Slamet Riyadi");
      await phone.seesNo("Simpan Pengecekan");
      await phone.tap("Kembali");
      await phone.tap("Riwayat");
      await phone.sees("Riwayat Pengecekan Kelas", "Pengajar - Ahmad Fauzan", "VII-B");
      if ((await phone.count("Waktu Pengecekan")) !== 1) throw new Error("There is more than one card");
    });
  },
};

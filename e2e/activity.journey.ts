import { db } from "../backend/state";
import { dayOf } from "../src/helpers/dates";
import type { Journey } from "./journey";
import { picks } from "./picks";
import { signedIn } from "./signedIn";

const KAJIAN = 1;
const MUSYAWARAH = 3;
const HAFIDZ = 63;
const ABDULLAH = 1;

/** The pupils who were marked today at the school's activity. */
const marked = () =>
  db.participants.filter(({ event, marks }) => event === KAJIAN && marks[dayOf()]).map(({ student }) => student);

export const journey: Journey = {
  title: "A teacher chooses who takes part in a school's activity, marks them by their cards and adds one of their own",
  needs: "browser", // to time the requests
  camera: `DOMPA-${HAFIDZ}`,
  async walk(phone, step) {
    const sent: number[] = [];
    phone.page.on("request", (request) => {
      if (request.method() === "POST" && request.url().includes("/attendance/students/")) sent.push(Date.now());
    });

    await step("one dormitory replaces another among the participants", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.tap("Guru");
      await phone.tap("Presensi");
      await phone.tap("Kajian Akbar");
      await phone.sees("Peserta Kajian Akbar", "Status Abdullah Hakim: Hadir");
      await phone.tap("Atur Peserta");
      await phone.tap("Pilih Asrama");
      await phone.tap("Asrama Al-Farabi");
      await phone.tap("Asrama Khadijah");
      await phone.tap("Simpan");
      await phone.seesNo("Asrama Khadijah");
      await phone.tap("Simpan");
      await phone.sees("48 Peserta ditambahkan & 48 Peserta dihapus", "Peserta Kajian Akbar");
    });

    await step("a card before the camera is read once, and again three seconds after the reply", async () => {
      await phone.tap("Atur Peserta");
      await phone.tap("Scan QR");
      await phone.sees("Presensi Hafidz Hakim berhasil dicatat");
      while (sent.length < 2) await phone.page.waitForTimeout(100);
      const [first = 0, second = 0] = sent;
      if (second - first < 2000) throw new Error(`The card was read again after ${second - first} ms`);
      await phone.tap("Kembali");
    });

    await step("a scanner types one number after another", async () => {
      await phone.tap("Gunakan Alat Scanner");
      await phone.sees("Scan QR atau Barcode Kartu Santri");
      await phone.page.keyboard.type("20260071\n20260072\n", { delay: 5 });
      await phone.sees("Zahra Saputra");
      await phone.sees("Scan QR atau Barcode Kartu Santri");
      if (marked().join() !== "63,71,72") throw new Error(`Marked are ${marked()}`);
    });

    await step("the list shows who was marked, and a mark can be changed", async () => {
      await phone.tap("Kembali");
      await phone.tap("Kembali");
      await phone.types("Cari NIS atau Nama disini ...", "20260072");
      await picks(phone, "Status Zahra Saputra: Hadir", "Sakit");
      await phone.sees("Status Zahra Saputra: Sakit");
    });

    await step("the teacher adds an activity of their own", async () => {
      await phone.tap("Kembali");
      await phone.tap("Kegiatan");
      await phone.tap("Kegiatan Anda");
      await phone.tap("Tambah Kegiatan");
      await phone.types("Subjek Acara", "Belajar Bersama");
      await phone.types("Lokasi Acara", "Aula");
      await phone.tap("Kegiatan");
      await phone.scrollsTo("Tambah");
      await phone.tap("Tambah");
      await phone.sees("Pilih Sekolah Anda.");
      await phone.tap(/^Pilih Sekolah, /);
      await phone.tap("SMP Baitul Vanora");
      await phone.scrollsTo("Tambah");
      await phone.tap("Tambah");
      await phone.sees("Belajar Bersama");
    });

    await step("on a slow line the last choice for a pupil counts", async () => {
      let running = 0;
      await phone.page.route(/\/attendance\/students\/nis/, async (route) => {
        running++;
        const response = await route.fetch();
        await phone.page.waitForTimeout(1000);
        await route.fulfill({ response });
        running--;
      });
      await phone.tap("Musyawarah Kamar");
      let held = "Hadir";
      for (const status of ["Sakit", "Hadir", "Sakit"]) {
        await picks(phone, `Status Abdullah Hakim: ${held}`, status);
        held = status;
      }
      // Waits until no request has been under way for a second.
      for (let idle = 0; idle < 10; idle = running ? 0 : idle + 1) await phone.page.waitForTimeout(100);
      await phone.sees("Status Abdullah Hakim: Sakit");
      const row = db.participants.find(({ event, student }) => event === MUSYAWARAH && student === ABDULLAH);
      if (row?.marks[dayOf()] !== "sick") throw new Error(`The service holds ${row?.marks[dayOf()]}`);
    });
  },
};

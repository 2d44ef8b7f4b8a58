import { backend } from "../backend/app";
import { db } from "../backend/state";
import { signsIn, signsOut } from "./changesUser";
import { chooses } from "./chooses";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { signedIn } from "./signedIn";

const began = (user: number) => db.workdays.filter((day) => day.user === user && day.end_status === "starting");

async function choosesGate(phone: Phone) {
  await phone.tap("Checkin");
  await phone.tap("Klik untuk memilih sekolah");
  await phone.tap("SMA Baitul Vanora");
  await phone.tap("Klik untuk memilih lokasi");
  await phone.tap("Gerbang Utama");
}

async function sendsSelfie(phone: Phone) {
  await phone.sees("Foto Selfie");
  await chooses(phone, "selfie.png", "selfie.png");
  await phone.sees("Foto Selfie, terisi");
  await phone.tap("Checkin");
}

export const journey: Journey = {
  title: "Teachers check in at the gate",
  async walk(phone, step) {
    await step("who stands 15 m outside the area can't take a selfie", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.standsAt(-7.049637, 110.39);
      await phone.open();
      await phone.tap("Guru");
      await phone.sees("Guru Sekolah", "Anda Belum Melakukan Checkin");
      await choosesGate(phone);
      await phone.sees(/^Anda berada 15 meter di luar Area\. +jika anda merasa berada di dalam Area/);
      await phone.seesNo("Foto Selfie");
    });

    await step("nearer to the gate they check in, and the profile knows", async () => {
      await phone.standsAt(-7.04991, 110.39);
      await phone.tap("Muat ulang");
      await sendsSelfie(phone);
      await phone.sees("Checkin Berhasil !!!", /^Checkin di Gerbang Utama SMA Baitul Vanora, pada/);
      await phone.tap("Tutup");
      await phone.sees("Berhasil melakukan checkin", "Checkout", "Checkin di Gerbang Utama");
      if (began(2).length !== 1) throw new Error(`The service holds ${began(2).length} check-ins`);
    });

    await step("before any reply the profile stands and leads to the right form", async () => {
      await phone.reload();
      await phone.sees("Guru");
      const arrive = await phone.holdsBack((request) => request.resourceType() === "fetch");
      await phone.tap("Guru");
      await phone.sees("Ahmad Fauzan", "Mengajar", "Anda Belum Melakukan Checkin");
      await phone.tap("Checkin");
      await arrive();
      await phone.sees("Checkout");
      await phone.seesNo("Klik untuk memilih sekolah", "Ahmad Fauzan");
    });

    await step("a colleague's check-in whose reply is lost is there all the same", async () => {
      await phone.tap("Kembali");
      await phone.tap("Kembali");
      await signsOut(phone);
      await signsIn(phone, "0812 0000 0203");
      await phone.tap("Guru");
      await phone.sees("Dewi Lestari", "Anda Belum Melakukan Checkin");
      await choosesGate(phone);
      backend.next("POST", "attendance/checkin", "lose");
      await sendsSelfie(phone);
      await phone.sees(/Connection Timeout$/, "Gerbang Utama", "Foto Selfie, terisi");
      if (began(3).length !== 1) throw new Error(`The service holds ${began(3).length} check-ins`);
      await phone.tap("Kembali");
      await phone.sees("Berhasil melakukan checkin");
    });
  },
};

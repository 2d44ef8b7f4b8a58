import { backend } from "../backend/app";
import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { pagesOf, scrolls } from "./scrolls";
import { signedIn } from "./signedIn";

const WORDS = "Terima kasih, kami dampingi di rumah.";

/** Opens the document and the photo of Hafidz' checkups. Comes back with the header's button, then with the phone's. */
async function readsAttachments(phone: Phone) {
  await phone.sees("Kesehatan", "Demam");
  await phone.tap("Lihat dokumen");
  await phone.sees("Detail", /Suhu badan: 38,4 C/);
  await phone.tap("Kembali");
  await phone.sees("Kesehatan", "Demam");
  await phone.tap("Lihat foto");
  await phone.sees("Bagikan");
  await phone.page.goBack();
  await phone.seesNo("Bagikan");
  await phone.sees("Kesehatan", "Luka lecet di siku");
}

async function readsNotice(phone: Phone, text: string) {
  await phone.tap("Profil");
  await phone.tap(/Pemberitahuan/);
  await phone.tap(text);
}

export const journey: Journey = {
  title: "A guardian reads what the school writes about a child, and answers",
  needs: "browser", // to read a PDF file
  async walk(phone, step) {
    await step("a long list loads as it is read, and no further", async () => {
      const pages = pagesOf(phone, "/counseling");
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Islami");
      await phone.tap("Beranda");
      await phone.tap("Hafidz Hakim");
      await phone.tap("Lainnya");
      await phone.tap("Konseling");
      await phone.sees("Adaptasi di asrama (25)");
      for (const title of ["Adaptasi di asrama (15)", "Adaptasi di asrama (5)", "Manajemen waktu (1)"])
        await scrolls(phone, title);
      await phone.page.waitForTimeout(500);
      if (pages.join() !== "0,1,2") throw new Error(`The pages ${pages} were asked for.`);
    });

    await step("a comment that the service refuses is still there, and arrives with the next try", async () => {
      await scrolls(phone, "Adaptasi di asrama (25)", -1);
      await phone.page.getByText("Komentar").first().tap();
      await phone.types("Masukkan Komentar Anda Tentang Hal Tersebut", WORDS);
      backend.next("POST", "student/reply", "refuse", "Layanan sedang sibuk.");
      await phone.tap("Tambah Komentar");
      await phone.sees("Layanan sedang sibuk.", "Tambah Komentar");
      await phone.tap("Tambah Komentar");
      await phone.seesNo("Tambah Komentar");
      await phone.sees(WORDS);
    });

    await step("the way back from an attachment leads to its record, after a notice", async () => {
      for (const title of ["Konseling", "Lainnya", "Kartu Santri"]) {
        await phone.sees(title);
        await phone.tap("Kembali");
      }
      await readsNotice(phone, "Klinik telah memeriksa Hafidz Hakim.");
      await readsAttachments(phone);
      await phone.tap("Kembali");
      await phone.tap("Islami");
      await phone.sees("Tanya Ustadz");
    });

    await step("the same way back works in the payer's view, which is in another tab", async () => {
      await phone.page.goto(phone.address);
      await phone.tap("Loket");
      await phone.tap("Pesantren");
      await phone.tap("Syahriah");
      await phone.sees("Isi Saldo");
      await phone.tap("Hafidz Hakim");
      await phone.tap("Lainnya");
      await phone.tap("Kesehatan");
      await readsAttachments(phone);
      await phone.tap("Kembali");
      await phone.sees("Lainnya", "Mahrom");
    });

    await step("whom the school has rejected reads nothing of the child", async () => {
      await phone.page.goto(phone.address);
      await signsOut(phone);
      await signsIn(phone, "0812 0000 0214");
      await readsNotice(phone, "Klinik telah memeriksa Aisyah Ramadhan.");
      await phone.sees("Anda tidak terdaftar sebagai wali santri ini.");
      await phone.seesNo(/Alergi/, "Tidak Ada Data");
    });
  },
};

import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian adds a child, and finds somebody else's to pay for",
  async walk(phone, step) {
    await step("a child is found by number and waits for the school's word", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Anak Santri");
      await phone.sees("Hana Wijaya", "Rp 42.500");
      await phone.tap("Tambahkan Santri");
      await phone.types("Masukkan NIS dari Santri", "20260075");
      await phone.tap("Cari");
      await phone.tap("Tambahkan");
      await phone.sees("Penambahan Santri berhasil.", "Hafidz Ramadhan", "Menunggu Verifikasi");
      await phone.tap("Hafidz Ramadhan");
      await phone.sees("Harap tunggu verifikasi untuk melihat detail Santri.");
    });

    await step("who pays for somebody else's child learns no balance", async () => {
      await phone.page.goto(phone.address);
      await phone.tap("Loket");
      await phone.tap("Pesantren");
      await phone.tap("Syahriah");
      await phone.types("NIS", "20269999");
      await phone.tap("Cari");
      await phone.sees("Santri dengan NIS 20269999 tidak ditemukan");
      await phone.types("NIS", "20260090");
      await phone.tap("Cari");
      await phone.sees("Zaki Firdaus");
      await phone.seesNo("Rp 60.000");
    });
  },
};

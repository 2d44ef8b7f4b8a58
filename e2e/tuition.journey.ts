import { PIN } from "../backend/data/accounts";
import type { Journey } from "./journey";
import { typesPin } from "./pays";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian pays a child's tuition from savings",
  async walk(phone, step) {
    await step("the total follows the chosen bills", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Hafidz Hakim");
      await phone.tap("Syahriah");
      await phone.sees("Rp31.500", "2 tagihan terpilih.");
      await phone.tap("2 tagihan terpilih.");
      await phone.tap("Kebersihan");
      await phone.sees("Rp26.500", "1 tagihan terpilih.");
      await phone.tap("Kebersihan");
      await phone.sees("Rp31.500");
    });

    await step("the PIN pays the bills, which then are among the paid ones and can be shared", async () => {
      await phone.tap("Lanjutkan Pembayaran");
      await phone.sees("Saldo: Rp2.450.000");
      await phone.tap("Bayar");
      await typesPin(phone);
      await phone.sees("Pembayaran tagihan pendidikan berhasil.");
      await phone.tap("Kembali");
      await phone.sees("Semua tagihan pendidikan sudah dibayar.");
      await phone.tap("Riwayat");
      await phone.tap("Syahriah");
      await phone.tap("Kebersihan");
      await phone.sees("Bagikan 2 tagihan terpilih");
    });

    await step("a part of a bill can't be more than its rest", async () => {
      await phone.tap("Cicilan");
      await phone.tap("Uang Gedung");
      await phone.types("Masukkan Nominal Bayar", "31500");
      await phone.sees("Rp25.000", "Rp27.500");
      await phone.tap("Bayar Sekarang");
      await phone.types("Masukkan PIN Anda", PIN);
      await phone.tap("Lanjutkan");
      await phone.sees("Sukses!", "Pembayaran tagihan pendidikan berhasil.");
      await phone.tap("Kembali");
      await phone.sees("Semua tagihan pendidikan sudah dibayar.");
    });

    await step("somebody else's child can be paid for, too", async () => {
      await phone.page.goto(phone.address);
      await phone.tap("Loket");
      await phone.tap("Pesantren");
      await phone.tap("Syahriah");
      await phone.types("NIS", "20260090");
      await phone.tap("Cari");
      await phone.sees("Zaki Firdaus");
      await phone.page.getByText("Syahriah", { exact: true }).filter({ visible: true }).first().tap();
      await phone.sees("Rp451.500");
      await phone.tap("Lanjutkan Pembayaran");
      await phone.tap("Bayar");
      await typesPin(phone);
      await phone.sees("Pembayaran tagihan pendidikan berhasil.");
    });
  },
};

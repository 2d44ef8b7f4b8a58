import type { Journey } from "./journey";
import { typesPin } from "./pays";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian looks after a child's card",
  async walk(phone, step) {
    await step("a card is topped up from the savings", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Hafidz Hakim");
      await phone.sees("Kartu Santri", "Rp 185.000");
      await phone.tap("Saldo");
      await phone.tap("Setor");
      await phone.types("Jumlah Pengisian", "24999");
      await phone.tap("Lanjutkan Pembayaran");
      await phone.sees("Jumlah pengisian minimal Rp 25.000,-");
      await phone.types("Jumlah Pengisian", "25000");
      await phone.tap("Lanjutkan Pembayaran");
      await typesPin(phone);
      await phone.sees("Pengisian uang saku Santri berhasil.");
      await phone.tap("Kembali");
      await phone.sees("Saldo anda: Rp 2.425.000");
      await phone.tap("Kembali");
      await phone.sees("Rp 210.000");
    });

    await step("a withdrawal tells what is left of it after the fee", async () => {
      await phone.tap("Saldo");
      await phone.tap("Tarik");
      await phone.types("Nominal Penarikan", "10000");
      await phone.sees("Biaya penarikan: Rp 2.500", "Rp 7.500");
      await phone.tap("Lanjutkan");
      await typesPin(phone);
      await phone.sees("Penarikan uang saku Santri berhasil.");
      await phone.tap("Kembali");
      await phone.sees("Saldo santri: Rp 200.000");
      await phone.tap("Kembali");
      await phone.sees("Kartu Santri", "Rp 200.000");
    });

    await step("the movements show both; a limit is set and can be changed", async () => {
      await phone.tap("Mutasi");
      await phone.sees("- Rp 10.000", "Rp 25.000", "Belum ada limit pemakaian.");
      await phone.tap("Tetapkan", true);
      await phone.types("Jumlah", "300000");
      await phone.tap("Simpan");
      await phone.sees("Rp 300.000/hari", "Ubah");
    });
  },
};

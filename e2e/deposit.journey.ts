import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian asks for a deposit by virtual account",
  async walk(phone, step) {
    await step("the total counts the bank's fee", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Lihat Tabungan");
      await phone.tap("Setor");
      await phone.tap("Bank (VA)");
      await phone.tap("Bank BCA");
      await phone.tap("50.000");
      await phone.scrollsTo("Lanjutkan");
      await phone.sees("Termasuk biaya bank: Rp 4.000", "Rp 54.000");
    });

    await step("the invoice says what to pay, and where", async () => {
      await phone.tap("Lanjutkan");
      await phone.sees(/^Invoice #/, "Rp 54.000", "No. VA", / WIB$/);
    });

    await step("the invoice shows on the wallet's home until it is paid", async () => {
      await phone.tap("Kembali");
      await phone.scrollsTo("Setoran belum dibayar");
      await phone.sees("1");
      await phone.tap("Setoran belum dibayar");
      await phone.sees("Belum Dibayar", "Rp 54.000");
    });
  },
};

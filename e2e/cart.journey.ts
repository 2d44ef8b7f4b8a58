import { next } from "../backend/faults";
import type { Journey } from "./journey";
import { typesPin } from "./pays";
import { signedIn } from "./signedIn";

const bubble = /^Rencana Pembayaran, \d/;

export const journey: Journey = {
  title: "A guardian saves bills to pay them later",
  async walk(phone, step) {
    const opensBills = async (child: string) => {
      await phone.tap(child);
      await phone.tap("Syahriah");
      await phone.sees("2 tagihan terpilih.");
    };
    const goesHome = async () => {
      await phone.tap("Kembali");
      await phone.sees("Kartu Santri");
      await phone.tap("Kembali");
      await phone.sees("Anak Santri");
    };

    await step("saved bills wait in the cart, which follows everywhere", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await opensBills("Hana Wijaya");
      await phone.tap("Simpan");
      await phone.sees("Tagihan berhasil disimpan.", bubble, "1");
      await phone.tap(bubble);
      await phone.sees("Total Tagihan", "Rp30.000");
    });

    await step("a virtual account is chosen for them, with each bank's own way", async () => {
      await phone.tap("Pilih Pembayaran");
      await phone.tap("Pilih Metode Pembayaran");
      await phone.tap("Transfer Virtual Account");
      await phone.tap("Bayar");
      await phone.tap("Bank BNI");
      // A day is left, or a little more if the phone's clock is behind that of the services. Whole days don't show.
      await phone.sees("Nomor Virtual Account", /^8808\d{12}$/, /^(23:5\d|0:\d):\d+$/, "Rp35.500");
      for (const [way, steps] of [
        ["Internet Banking", 9],
        ["Mobile Banking", 8],
        ["ATM", 9],
      ] as const) {
        await phone.tap(way);
        await phone.scrollsTo(`${steps}.`);
        await phone.seesNo(`${steps + 1}.`);
        await phone.tap(way);
        await phone.seesNo("1.");
      }
    });

    await step("the entry waits for its payment until it is removed", async () => {
      await phone.tap("Kembali");
      await phone.sees("Pilih Bank");
      await phone.tap("Kembali");
      await phone.sees("2 Item", "Lihat Cara Bayar");
      await phone.tap("Pilihan");
      await phone.tap("Hapus");
      await phone.sees("Kamu akan menghapus tagihan");
      await phone.tap("Hapus");
      await phone.sees("Tagihan berhasil dihapus");
      await phone.seesNo("Hana Wijaya");
      await phone.tap("Kembali");
      await phone.sees("Tagihan Pendidikan");
      await phone.seesNo(bubble);
      await goesHome();
    });

    await step("after a lost reply the history tells of the payment, and nothing is left to pay", async () => {
      await opensBills("Hafidz Hakim");
      await phone.tap("Simpan");
      await phone.sees(bubble);
      next("POST", "/bill/payment", "lose");
      await phone.tap("Lanjutkan Pembayaran");
      await phone.tap("Bayar");
      await typesPin(phone);
      await phone.sees(/^Belum ada jawaban\./, "Mutasi Tabungan", "- Rp 31.500");
      if ((await phone.count("- Rp 31.500")) !== 1) throw new Error("It was paid more than once.");
      await phone.seesNo("Pembayaran", bubble);
    });

    await step("back at the bills there are none", async () => {
      await phone.tap("Kembali");
      await phone.sees("Lihat Semua");
      await phone.tap("Kembali");
      await phone.sees("Semua tagihan pendidikan sudah dibayar.");
    });
  },
};

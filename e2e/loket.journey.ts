import { PIN } from "../backend/data/accounts";
import { next } from "../backend/faults";
import { db } from "../backend/state";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian buys airtime and pays bills at the counter",
  async walk(phone, step) {
    const paysWith = async (pin: string) => {
      await phone.types("Masukkan PIN Anda", pin);
      await phone.tap("Lanjutkan");
    };

    await step("airtime for the own number is bought with the PIN", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Loket");
      await phone.tap("Pulsa HP");
      await phone.sees("TELKOMSEL", "Rp 25.950");
      await phone.tap("25.000");
      await phone.sees("Pembelian Simpati 25.000 ke 6281200000201");
      await phone.tap("Ya");
      await paysWith("000000");
      await phone.sees(/tidak valid/, "Masukkan PIN Anda");
      await paysWith(PIN);
      await phone.sees("Transaksi Berhasil!");
    });

    await step("the receipt shows the purchase's status, and leads to the next purchase", async () => {
      await phone.tap("Lihat Riwayat");
      await phone.tap("Dalam Proses");
      await phone.sees("Rp 25.950");
      await phone.tap("Perbarui Status");
      await phone.sees("Sukses");
      await phone.scrollsTo("Beli Lagi");
      await phone.tap("Beli Lagi");
      await phone.sees("Pulsa HP", "Rp 2.424.050");
    });

    await step("a bill is paid once; who owes nothing reads why", async () => {
      await phone.tap("Kembali");
      await phone.tap("PDAM");
      await phone.types("ID Pelanggan", "110021");
      await phone.tap("PDAM Kota Semarang");
      await phone.sees("Tidak ada tagihan PDAM untuk nomor ini.");
      await phone.tap("Ok");
      await phone.types("ID Pelanggan", "110022");
      await phone.tap("PDAM Kota Semarang");
      await phone.sees(/^Pembayaran Tagihan PDAM untuk 110022/, "Nama: Endang Lestari", "Rp 107.000");
      await phone.tap("Ya");
      await paysWith(PIN);
      await phone.sees("Transaksi Berhasil!");
      await phone.page.keyboard.press("Escape");
      await phone.seesNo("Transaksi Berhasil!");
      await phone.tap("PDAM Kota Semarang");
      await phone.sees("Tidak ada tagihan PDAM untuk nomor ini.");
      await phone.tap("Ok");
    });

    await step("a power token needs a meter, and its number can be copied", async () => {
      await phone.tap("Kembali");
      await phone.tap("Listrik");
      await phone.tap("20.000");
      await phone.sees("Harap masukkan nomor tujuan.");
      await phone.types("ID Pelanggan/kWh Meter", "532100123");
      await phone.tap("20.000");
      await phone.sees("Nomor Meter: 532100123", "Rp 21.500");
      await phone.tap("Ya");
      await paysWith(PIN);
      await phone.tap("Lihat Riwayat");
      await phone.tap("Token Listrik 20.000 untuk 532100123");
      await phone.tap("Perbarui Status");
      await phone.scrollsTo("Kode Token:");
      await phone.tap(/^Salin Kode Token/);
      await phone.sees("Kode Token tersalin!");
    });

    await step("without a connection nothing is sent, and the payer reads so", async () => {
      await phone.tap("Kembali");
      await phone.tap("Beli Lagi");
      await phone.tap("E-Wallet");
      await phone.tap("OVO");
      await phone.tap("50.000");
      await phone.tap("Ya");
      await phone.isOffline(true);
      await phone.sees("Tidak ada koneksi internet.");
      await paysWith(PIN);
      await phone.sees(/Transaksi ini tidak dikirim/);
      await phone.isOffline(false);
      await phone.sees("Internet telah kembali");
    });

    await step("after a lost reply the history shows the purchase, once there is a connection", async () => {
      const before = db.ledger.length;
      next("POST", "/e-wallet/purchase", "lose");
      await paysWith(PIN);
      await phone.sees(/^Belum ada jawaban\. Transaksi mungkin sudah berhasil/);
      await phone.isOffline(true);
      await phone.tap("Lihat Riwayat");
      await phone.sees("Coba Lagi");
      await phone.isOffline(false);
      await phone.sees("Saldo 50.000 OVO ke 6281200000201");
      if (db.ledger.length !== before + 1) throw new Error(`${db.ledger.length - before} purchases were made.`);
    });

    await step("without contacts the typed number and the chosen wallet stay", async () => {
      await phone.tap("Kembali");
      await phone.types("Masukkan Nomor Pengguna", "081234567890");
      await phone.tap("Pilih dari kontak");
      await phone.sees("Tidak bisa mengakses data kontak.");
      await phone.tap("Kembali");
      await phone.sees("OVO");
      if ((await phone.page.getByLabel("Masukkan Nomor Pengguna").inputValue()) !== "081234567890")
        throw new Error("The number is gone.");
    });
  },
};

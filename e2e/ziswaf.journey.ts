import { PASSWORD, PIN } from "../backend/data/accounts";
import { next } from "../backend/faults";
import { db } from "../backend/state";
import { signsOut } from "./changesUser";
import type { Journey } from "./journey";
import { typesPin } from "./pays";
import { pagesOf, scrolls } from "./scrolls";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "Somebody pays zakat and gives to campaigns",
  needs: "browser", // to move within a field by keys
  async walk(phone, step) {
    const opensCharity = async () => {
      await phone.page.goto(phone.address);
      await phone.tap("ZISWAF");
    };

    await step("zakat on income is worked out and paid once", async () => {
      await signedIn(phone, "0812 0000 0201");
      await opensCharity();
      await phone.tap("Zakat Sekarang");
      await phone.tap("Pilih Jenis Zakat, Belum dipilih");
      await phone.tap("Penghasilan");
      await phone.tap("Pilih Amil Zakat, Belum dipilih");
      await phone.tap("LAZ Baitul Vanora");
      await phone.types("Pendapatan per bulan", "5000000");
      await phone.types("Bonus, THR, lainnya", "1000000");
      await phone.sees("Rp 150.000");
      await phone.tap("Bayar");
      await phone.sees("Zakat Penghasilan", /^"Saya niat berzakat penghasilan sebanyak Rp 150.000 yang wajib/);
      await phone.tap("Dengan ini saya menyetujui pembayaran zakat secara online melalui Dunavi");
      await phone.tap("Bayar");
      await typesPin(phone);
      await phone.sees("Pembayaran zakat berhasil.");
      await phone.tap("Lihat Riwayat");
      await phone.sees("- Rp 150.000");
      await opensCharity();
      await phone.tap("Zakat Sekarang");
      await phone.tap("Riwayat");
      await phone.sees("Pembayaran Zakat Penghasilan", "Rp 150.000");
    });

    await step("zakat on wealth that the savings don't reach moves nothing", async () => {
      await phone.tap("Kembali");
      await phone.tap("Pilih Jenis Zakat, Belum dipilih");
      await phone.tap("Harta");
      await phone.tap("Pilih Amil Zakat, Belum dipilih");
      await phone.tap("LAZ Baitul Vanora");
      await phone.tap("Hitung Otomatis");
      await phone.types("Harta Emas (gram)", "100");
      await phone.types("Uang tunai, tabungan, deposito", "20000000");
      await phone.types("Jumlah hutang atau cicilan", "10000000");
      await phone.sees("Rp 2.750.000");
      await phone.tap("Bayar");
      await phone.tap("Dengan ini saya menyetujui pembayaran zakat secara online melalui Dunavi");
      const before = db.ledger.length;
      await phone.tap("Bayar");
      await typesPin(phone);
      await phone.sees("Saldo Anda tidak mencukupi.");
      if (db.ledger.length !== before) throw new Error("Money has moved.");
    });

    await step("slots are given without a name; a wrong PIN can be mended", async () => {
      await opensCharity();
      await phone.tap("Santunan Anak Yatim");
      await phone.tap("Donasi Sekarang");
      await phone.tap("Jumlah Slot");
      await phone.page.keyboard.type("2");
      await phone.tap("Tambah");
      await phone.tap("Bayar");
      await phone.types("PIN", "000000");
      await phone.tap("Lanjutkan");
      await phone.sees(/tidak valid/);
      await phone.page.keyboard.type(PIN);
      await phone.tap("Lanjutkan");
      await phone.sees("Pembayaran donasi berhasil!");
      await phone.page.goBack();
      await phone.sees("Pembayaran Donasi", "Rp 0");
      await opensCharity();
      await phone.tap("Santunan Anak Yatim");
      // The campaign had 2.000.000 before, and its latest donor had a name.
      await phone.sees("Rp 2.150.000");
      await phone.scrollsTo("Hamba Allah");
    });

    await step("all campaigns come with three requests", async () => {
      await opensCharity();
      await phone.scrollsTo("Lihat Semua Donasi");
      const pages = pagesOf(phone, "/donation/list");
      await phone.tap("Lihat Semua Donasi");
      await scrolls(phone, "Bingkisan Lebaran Dhuafa");
      if (`${pages}` !== "0,1,2") throw new Error(`The pages ${pages} were asked for.`);
    });

    await step("a gift whose reply is lost is made once, and the history tells", async () => {
      await opensCharity();
      await phone.tap("Sumur untuk Desa Lembahjati");
      await phone.tap("Donasi Sekarang");
      await phone.tap("Bayar");
      await phone.sees("Pilih nominal donasi");
      const { keyboard } = phone.page;
      await phone.tap("Donasi Nominal");
      await keyboard.type("9");
      await keyboard.press("Tab");
      // Typing after a tap replaces the whole amount, not only its first digit.
      await phone.tap("Donasi Nominal");
      await keyboard.type("150.000,00");
      // Changes the 1 of 150.000 into a 2.
      for (let places = 0; places < "50.000,00".length; places++) await keyboard.press("ArrowLeft");
      await keyboard.press("Backspace");
      await keyboard.type("2");
      const before = db.ledger.length;
      next("POST", "/donation/payment", "lose");
      await phone.tap("Bayar");
      await typesPin(phone);
      await phone.sees(/^Belum ada jawaban\. Transaksi mungkin sudah berhasil/, "- Rp 250.000");
      if (db.ledger.length !== before + 1) throw new Error(`${db.ledger.length - before} gifts were made.`);
      await opensCharity();
      await phone.tap("Lihat Riwayat");
      await phone.sees("Santunan Anak Yatim", "Sumur untuk Desa Lembahjati");
    });

    await step("a child is supported by a package", async () => {
      await phone.page.goto(phone.address);
      await phone.tap("RUVIA");
      await phone.sees("Pilih paket donasi Anda");
      await phone.tap("Santri Yatim, Rp 250.000");
      await phone.sees("PAKET Santri Yatim");
    });

    await step("wakaf leads to the institution", async () => {
      await opensCharity();
      await phone.tap("Wakaf Sekarang");
      await phone.tap("WhatsApp");
      await phone.sees(/Customer|Hubungi/);
    });

    await step("a visitor signs in on a campaign and stays there", async () => {
      await phone.page.goto(phone.address);
      await signsOut(phone);
      await phone.tap("ZISWAF");
      await phone.sees("Masuk untuk Berzakat");
      await phone.tap("Santunan Anak Yatim");
      await phone.tap("Login untuk Donasi");
      await phone.types("Nomor HP", "0812 0000 0201");
      await phone.types("Password", PASSWORD);
      await phone.tap("Masuk");
      await phone.sees("Donasi Sekarang");
    });
  },
};

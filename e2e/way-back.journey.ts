import { db } from "../backend/state";
import { signsIn } from "./changesUser";
import type { Journey } from "./journey";
import { pays } from "./pays";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "Somebody goes back with the browser's own button",
  needs: "browser",
  async walk(phone, step) {
    const { page } = phone;
    const back = () => page.goBack();
    const before = `${phone.address}/before`;

    await step("a payment that takes its time can't be left, and is made once", async () => {
      await signedIn(phone, "0812 0000 0201");
      await page.goto(before);
      await phone.open();
      const entries = db.ledger.length;
      let answer = () => {};
      const slow = new Promise<void>((go) => {
        answer = go;
      });
      await page.route("**/donation/payment", async (route) => {
        const response = await route.fetch();
        await slow;
        await route.fulfill({ response });
      });
      await pays(phone, "a gift of slots");
      while (db.ledger.length === entries) await page.waitForTimeout(50);
      // Real browsers skip history entries that were made without a tap, but not under this tool. So no press of back
      // may make one.
      await page.evaluate(() => {
        history.pushState = () => {
          throw new Error("A press of back makes a step.");
        };
      });
      await back();
      await back();
      await phone.sees("Masukkan Pin Anda");
      answer();
      await phone.sees("Pembayaran donasi berhasil!");
      await phone.seesNo("Masukkan Pin Anda");
      if (db.ledger.length !== entries + 1) throw new Error("It was made twice.");
    });

    await step("the button closes what lies over a page before it leaves the page, also after a reload", async () => {
      await phone.reload();
      for (const words of ["Hafidz Hakim", "Syahriah", "Lanjutkan Pembayaran", "Bayar"]) await phone.tap(words);
      for (const words of ["Masukkan PIN Anda", "Saldo: Rp", "Total Tagihan"]) {
        await phone.sees(new RegExp(`^${words}`));
        await back();
        await phone.seesNo(new RegExp(`^${words}`));
      }
    });

    await step("nothing of somebody whose session has ended can be gone back to", async () => {
      await phone.sees("Kartu Santri");
      await phone.tap("Saldo");
      db.sessions.clear();
      await phone.tap("Setor");
      await phone.sees(/^Sesi akun anda telah berakhir/);
      await signsIn(phone, "0812 0000 0214");
      await phone.sees("Zaki Firdaus");
      await phone.seesNo("Hafidz Hakim");
      await back();
      await page.waitForURL(before);
    });
  },
};

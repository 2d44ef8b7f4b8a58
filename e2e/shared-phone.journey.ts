import { letCache } from "../backend/faults";
import { signsIn, signsOut } from "./changesUser";
import type { Journey } from "./journey";
import { pays } from "./pays";
import { introduced } from "./signedIn";

export const journey: Journey = {
  title: "Two guardians share a phone, and every reply may be cached",
  async walk(phone, step) {
    const senders: string[] = [];
    phone.page.on("request", (request) => senders.push(request.headers()["x-user-id"] ?? ""));

    await step("the first guardian sees the balance fall with a transfer", async () => {
      letCache(true);
      await introduced(phone);
      await phone.open();
      await signsIn(phone, "0812 0000 0201");
      await phone.sees("Hafidz Hakim", "Rp 2.450.000");
      await pays(phone, "a transfer to a user");
      for (const title of ["Detail Mutasi", "Pilih Tujuan", "Tabungan"]) {
        await phone.sees(title);
        await phone.tap("Kembali");
      }
      await phone.sees("Hafidz Hakim", "Rp 2.350.000");
    });

    await step("the second guardian sees their own balance and child, and asks in their own name", async () => {
      await signsOut(phone);
      senders.length = 0;
      await signsIn(phone, "0812 0000 0214");
      await phone.sees("Zaki Firdaus", "Rp 750.000");
      await phone.seesNo("Hafidz Hakim", "Rp 2.350.000");
      const names = new Set(senders.filter(Boolean));
      if ([...names].join() !== "13") throw new Error(`The requests came from ${[...names]}`);
    });
  },
};

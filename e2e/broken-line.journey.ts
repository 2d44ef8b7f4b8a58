import { type Fault, next } from "../backend/faults";
import { db } from "../backend/state";
import { moneyWays } from "../tests/wallet/moneyWays";
import type { Journey } from "./journey";
import { pays } from "./pays";
import { signedIn } from "./signedIn";
import { travels } from "./travels";

export const journey: Journey = {
  title: "The line breaks as soon as money has moved, and the browser asks again by itself",
  needs: "browser",
  async walk(phone, step) {
    const keys: string[] = [];
    phone.page.on("request", (request) => keys.push(request.headers()["idempotency-key"] ?? ""));
    await signedIn(phone, "0812 0000 0201");
    await phone.open();

    const paysOnce = async (
      way: keyof typeof moneyWays,
      fault: Fault,
      reads: string | RegExp = moneyWays[way].reads,
    ) => {
      const before = db.ledger.length;
      next("POST", moneyWays[way].path, fault);
      await phone.page.goto(phone.address);
      await pays(phone, way);
      await phone.sees(reads);
      const made = db.ledger.length - before;
      if (made !== 1) throw new Error(`The ledger has ${made} new entries.`);
    };

    for (const way of Object.keys(moneyWays) as (keyof typeof moneyWays)[])
      await step(`${way} is made once`, () => paysOnce(way, "cut"));

    await step("a payment whose reply never comes is found in the history", () =>
      paysOnce("a transfer to a bank", "lose", /^Belum ada jawaban\. Transaksi mungkin sudah berhasil/),
    );

    await step("the same payment after a restart is made once if the user says that it is the same", async () => {
      const before = db.ledger.length;
      await phone.page.goto(phone.address);
      await pays(phone, "a transfer to a bank");
      await phone.sees("Ulangi yang tadi");
      await phone.waits(1000);
      await phone.tap("Ulangi yang tadi");
      await phone.sees("Detail Mutasi");
      if (db.ledger.length !== before) throw new Error("The ledger has a new entry.");
    });

    await step("the browser keeps none of the requests' keys", async () => {
      const sent = keys.filter(Boolean);
      // One payment was repeated, with the same key.
      if (sent.length <= Object.keys(moneyWays).length || new Set(sent).size < sent.length - 1)
        throw new Error(`These keys were sent: ${sent}`);
      const kept = await phone.page.evaluate(async () => {
        const databases = (await indexedDB.databases()).length + (await caches.keys()).length;
        return JSON.stringify([databases, { ...localStorage }, { ...sessionStorage }, document.cookie, history.state]);
      });
      if (!kept.startsWith("[0,") || sent.some((key) => kept.includes(key))) throw new Error(`It keeps ${kept}`);
    });

    await step(
      "a payment that ended in an error 500 is in the history, also from New York and with a clock that is behind",
      async () => {
        await travels(phone, "America/New_York");
        await phone.open(Date.now() - 24 * 60 * 60 * 1000);
        next("POST", moneyWays["a transfer to a bank"].path, "crash");
        await pays(phone, "a transfer to a bank");
        await phone.sees("Mutasi Tabungan", db.ledger.at(-1)?.created_on ?? "");
      },
    );
  },
};

import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian opens the application on a weak connection",
  async walk(phone, step) {
    await signedIn(phone, "0812 0000 0201");

    await step("the logo is there before any script, and gives way to the home screen", async () => {
      let arrive = () => {};
      const arrival = new Promise<void>((done) => {
        arrive = done;
      });
      await phone.page.route("**/*.js", (route) => arrival.then(() => route.continue()));
      const opened = phone.open();
      await phone.page.waitForEvent("framenavigated");
      await phone.sees("Dunavi");
      arrive();
      await opened;
      await phone.sees("Beranda", "Lihat Tabungan");
    });

    await step("a screen that can't be fetched whole offers another try, which fetches the rest", async () => {
      await phone.page.route("**/shared-*.js", (route) => route.abort());
      await phone.tap("Profil");
      await phone.sees("Coba Lagi");
      await phone.page.unroute("**/shared-*.js");
      await phone.tap("Coba Lagi");
      await phone.sees("Keamanan Akun");
    });
  },
};

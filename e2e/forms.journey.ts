import { chooses } from "./chooses";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "Somebody fills in forms of every kind",
  needs: "browser", // to open the developers' gallery
  camera: "SANTRI-0001",
  async walk(phone, step) {
    const opens = async (page: string) => {
      await phone.page.goto(`${phone.address}/development/gallery`);
      await phone.tap(page);
    };

    await step("an amount shows with dots, and its digits are kept", async () => {
      await signedIn(phone, "0812 0000 0201");
      await opens("Fields and dates");
      const amount = phone.page.getByLabel("jumlah", { exact: true });
      await phone.types("jumlah", "");
      await amount.pressSequentially("1500000");
      if ((await amount.inputValue()) !== "1.500.000") throw new Error(`It shows ${await amount.inputValue()}`);
      await phone.sees("value: 1500000");
    });

    await step("an amount gets its dots once the keyboard has finished it", async () => {
      const amount = phone.page.getByLabel("jumlah", { exact: true });
      await amount.tap();
      const keyboard = await phone.page.context().newCDPSession(phone.page);
      for (const text of ["1", "12", "125", "1250", "12500", "125000", "1250000"]) {
        const cursor = { selectionStart: text.length, selectionEnd: text.length };
        await keyboard.send("Input.imeSetComposition", { text, ...cursor });
      }
      await phone.sees("value: 1250000");
      await keyboard.send("Input.insertText", { text: "1250000" });
      if ((await amount.inputValue()) !== "1.250.000") throw new Error(`It shows ${await amount.inputValue()}`);
    });

    await step("a pasted number keeps its digits, and the cursor its place when one more isn't taken", async () => {
      await phone.page.getByLabel("nilai", { exact: true }).tap();
      const { keyboard } = phone.page;
      await keyboard.insertText("+62 812-00 349");
      await phone.sees("value: 6281200349");
      for (let steps = 0; steps < 4; steps++) await keyboard.press("ArrowLeft");
      await keyboard.type("8");
      await keyboard.press("Backspace");
      await phone.sees("value: 628120349");
    });

    await step("two letters typed quickly make one search", async () => {
      const search = phone.page.getByPlaceholder("cari santri");
      await phone.scrollsTo("cari santri");
      // A busy machine may type the second letter late. So the page's clock stands still, and only `waits` moves it on.
      const { clock } = phone.page;
      await clock.install();
      await clock.pauseAt(Date.now() + 60_000);
      await search.pressSequentially("a");
      await phone.waits(400);
      // A phone's keyboard adds a space when it completes a word.
      await search.pressSequentially("h ");
      await phone.waits(400);
      await phone.sees('searches: ""');
      await phone.waits(200);
      await phone.sees('searches: "", "ah"');
      await clock.resume();
    });

    await step("a document stays when another one is asked for and not chosen", async () => {
      await opens("Pictures, codes and maps");
      await phone.scrollsTo("Kartu Keluarga");
      await chooses(phone, "Kartu Keluarga", "kartu-lama.pdf");
      await phone.sees("kartu-lama.pdf");
      await chooses(phone, "Kartu Keluarga, kartu-lama.pdf", "kartu-baru.pdf");
      await phone.sees("kartu-baru.pdf");
      await chooses(phone, "Kartu Keluarga, kartu-baru.pdf");
      await phone.page.waitForTimeout(500);
      await phone.sees("kartu-baru.pdf");
      await phone.seesNo("Memuat");
    });

    await step("a fourth picture of three is refused", async () => {
      const add = phone.page.getByLabel("Tambah Foto").first();
      for (const count of [1, 2, 3]) {
        await add.tap();
        await chooses(phone, "Pilih dari galeri", `foto-${count}.png`);
        await phone.seesNo("Pilih dari galeri");
        await phone.sees(`Perbesar foto ${count}`);
      }
      await add.tap();
      await phone.tap("Pilih dari galeri");
      await phone.sees("Maksimal gambar adalah 3");
      await phone.seesNo("Perbesar foto 4");
      await phone.tap("Batal");
    });

    await step("the camera reads a card, and the form that asked still holds its text", async () => {
      await phone.types("Catatan", "Izin pulang");
      await phone.tap("Scan Kartu");
      await phone.sees("Kode: SANTRI-0001");
      const note = await phone.page.getByLabel("Catatan").inputValue();
      if (note !== "Izin pulang") throw new Error(`The form holds "${note}"`);
    });

    await step("the second tap of a double tap hits nothing in the window that comes in", async () => {
      const { page } = phone;
      await page.goto(phone.address);
      for (const words of ["Hafidz Hakim", "Syahriah", "Lanjutkan Pembayaran"]) await phone.tap(words);
      const pay = page.getByRole("button", { name: "Bayar", exact: true });
      // Waits until the button stands still.
      await pay.tap({ trial: true });
      const { x = 0, y = 0 } = (await pay.boundingBox()) ?? {};
      for (let taps = 0; taps < 2; taps++) {
        await page.touchscreen.tap(x + 30, y + 20);
        await page.waitForTimeout(100);
      }
      await page.waitForTimeout(500);
      await phone.sees("Masukkan PIN Anda", "0 dari 6 angka");
    });
  },
};

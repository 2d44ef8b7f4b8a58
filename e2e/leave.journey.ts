import { backend } from "../backend/app";
import { chooses } from "./chooses";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A teacher of two schools asks both for leave",
  async walk(phone, step) {
    const sent: string[] = [];
    phone.page.on("request", (request) => {
      if (request.method() === "POST" && request.url().endsWith("employee/leave"))
        sent.push(request.postDataJSON().school_name);
    });

    await step("a form without a school or an excuse isn't sent", async () => {
      await signedIn(phone, "0812 0000 0202");
      await phone.open();
      await phone.tap("Guru");
      await phone.tap("Izin");
      await phone.tap("Buat Perizinan");
      await phone.tap("Simpan");
      await phone.sees("Pilih tujuan perizinan.");
      await phone.tap("Pilih Sekolah");
      await phone.tap("Pilih Semua");
      await phone.tap("Simpan");
      await phone.sees("2 Sekolah terpilih");
      await phone.tap("Simpan");
      await phone.sees("Lengkapi data terlebih dahulu");
      if (sent.length) throw new Error("Something was sent");
    });

    await step("one school refuses: it alone stays chosen", async () => {
      await phone.tap(/^\S+, \d\d \S+ \d{4}$/);
      await phone.types("Tanggal", "2027-02-27");
      await phone.tap("Pilih");
      await phone.types("Jumlah Hari ?", "3");
      await phone.tap("Sakit");
      await phone.types("Uraian / Penjelasan Izin", "Demam berdarah");
      await phone.tap("Tambah Foto");
      await chooses(phone, "Pilih dari galeri", "surat-dokter.png");
      await phone.sees("Perbesar foto 1");
      backend.next("POST", "employee/leave", "refuse", "Kuota izin habis.");
      await phone.tap("Simpan");
      await phone.sees("Perizinan Berhasil dikirim", "Perizinan gagal dikirim", "1 Sekolah terpilih");
      await phone.sees("Kuota izin habis.");
      if (new Set(sent).size !== 2) throw new Error(`Asked were ${sent}`);
      const refused = await phone.page.getByText(/^Tujuan: .*\n/).innerText();
      if (!refused.startsWith(`Tujuan: ${sent[0]}`)) throw new Error(`${refused} was refused, not ${sent[0]}`);
    });

    await step("the next try goes to that school alone, and both requests wait", async () => {
      await phone.scrollsTo("Simpan");
      await phone.tap("Simpan");
      await phone.sees("Perizinan berhasil dibuat", "Menunggu", "Sampai Senin, 01 Maret 2027");
      const [refused = "", accepted = "", again] = sent;
      if (sent.length !== 3 || again !== refused) throw new Error(`Asked were ${sent}`);
      // Until the list is read anew, it may lack one of them.
      await phone.sees(refused, accepted);
      const waiting = await phone.count("Menunggu");
      if (waiting !== 2) throw new Error(`${waiting} requests wait`);
    });
  },
};

import { formatDateTime } from "../src/helpers/dates";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "A guardian reads a child's report and answers the homeroom teacher",
  async walk(phone, step) {
    await step("the new scores of this month are counted, and open by course group", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Hafidz Hakim");
      await phone.tap("Nilai, 3 baru");
      await phone.sees(formatDateTime(new Date(), "MMMM YYYY"), "Pengetahuan dan Keterampilan");
      await phone.tap("Umum");
      await phone.sees("Matematika", "78", "KKM: 75");
      await phone.tap("Kembali");
    });

    await step("the teacher's word on the period gets an answer", async () => {
      await phone.tap("Tahunan");
      await phone.sees("Sikap Sosial");
      await phone.scrollsTo("Hafidz rajin dan santun. Pertahankan.");
      await phone.scrollsTo("Beri Tanggapan");
      await phone.tap("Beri Tanggapan");
      await phone.types("Tanggapan Orang Tua/Wali", "Terima kasih, Ustadz.");
      await phone.tap("Kirim");
      await phone.sees("Ubah Tanggapan", "Orang Tua/Wali: Siti Rahmawati", "Terima kasih, Ustadz.");
    });

    await step("nothing is new any more", async () => {
      await phone.tap("Kembali");
      await phone.sees("Nilai");
      await phone.seesNo("Nilai, 3 baru");
    });
  },
};

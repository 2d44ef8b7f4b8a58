import { chooses } from "./chooses";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

const EMPTY = "*Data Tidak Boleh Kosong";

export const journey: Journey = {
  title: "A guardian names a child's close relatives, and writes to the school",
  async walk(phone, step) {
    await step("a relative without data isn't saved", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.tap("Hafidz Hakim");
      await phone.tap("Lainnya");
      await phone.tap("Mahrom");
      await phone.tap("Tambah Mahrom");
      await phone.scrollsTo("Simpan");
      await phone.tap("Simpan");
      await phone.sees(EMPTY);
      const complaints = await phone.page.getByText(EMPTY).count();
      if (complaints !== 4) throw new Error(`${complaints} fields complain`);
      await phone.types("No KTP", "357801440480000");
      await phone.sees("*Panjang No KTP harus 16 nomor");
    });

    await step("a relative with all data is listed, and can be removed", async () => {
      await phone.types("No KTP", "3578014404800002");
      await phone.types("Nama", "Abdul Hakim");
      await phone.scrollsTo("Pilih Hubungan Keluarga");
      await phone.tap("Pilih Hubungan Keluarga");
      await phone.tap("Kakek / Nenek");
      await phone.scrollsTo("Ketuk untuk mengambil gambar");
      await chooses(phone, "Ketuk untuk mengambil gambar", "ktp.png");
      await phone.seesNo("Ketuk untuk mengambil gambar");
      await phone.scrollsTo("Simpan");
      await phone.tap("Simpan");
      await phone.seesNo("Simpan");
      await phone.sees("Abdul Hakim", "Kakek / Nenek");
      await phone.tap("Hapus Abdul Hakim");
      await phone.sees("Hapus Mahrom Berikut ?");
      await phone.tap("Hapus");
      await phone.seesNo("Abdul Hakim");
      await phone.sees("Maryam Hakim");
    });

    await step("a letter with a photo is sent and can be read again", async () => {
      await phone.tap("Kembali");
      await phone.scrollsTo("Surat");
      await phone.tap("Surat");
      await phone.sees("Acara keluarga");
      await phone.tap("Buat Surat");
      await phone.types("Perihal Surat", "Hafidz demam");
      await phone.tap("Tipe Ijin");
      await phone.tap("Sakit");
      await chooses(phone, "Tautan", "surat-dokter.png");
      await phone.sees("Tautan 1", "Tambahkan Tautan");
      await phone.tap("Kirim");
      await phone.sees("Daftar Surat", "Hafidz demam");
      await phone.tap("Hafidz demam");
      await phone.sees("Tipe Ijin: Sakit", "Tautan 1");
    });
  },
};

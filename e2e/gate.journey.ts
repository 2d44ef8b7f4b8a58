import { db } from "../backend/state";
import type { Journey } from "./journey";
import { signedIn } from "./signedIn";

const guest = {
  "Masukkan nama pengunjung": "Budi Santoso",
  "Masukkan nomor HP pengunjung": "081234567890",
  "Masukkan asal organisasi pengunjung": "Dinas Kesehatan",
  "Masukkan nama orang yang akan dikunjungi": "Ahmad Fauzan",
  "Masukkan tujuan atas kunjungan ini": "Penyuluhan",
  Catatan: "Membawa dua orang",
};

export const journey: Journey = {
  title: "An officer writes down guests and rounds",
  async walk(phone, step) {
    await step("a visit that says nothing isn't kept", async () => {
      await signedIn(phone, "0812 0000 0208");
      await phone.open();
      await phone.tap("Keamanan");
      await phone.tap("Buku Tamu");
      await phone.sees("Tidak ada data");
      await phone.tap("Tambah");
      await phone.tap("Simpan");
      await phone.page.getByText("*Data wajib diisi").nth(5).waitFor();
    });

    await step("a visit to a school names the school", async () => {
      for (const [field, text] of Object.entries(guest)) await phone.types(field, text);
      await phone.scrollsTo("Sekolah");
      await phone.tap("Sekolah");
      await phone.tap("Simpan");
      await phone.sees("Pilih sekolah terlebih dahulu");
      await phone.tap("Sekolah, Pilih Sekolah");
      await phone.tap("SMA Baitul Vanora");
      await phone.tap("Simpan");
      await phone.sees("Data berhasil disimpan", "Budi Santoso - 081234567890", "di SMA Baitul Vanora");
    });

    await step("a visit that is saved unchanged keeps its time", async () => {
      const [{ visit } = { visit: "" }] = db.visits;
      await phone.waits(120_000);
      await phone.tap("Budi Santoso - 081234567890");
      await phone.sees("Hapus");
      await phone.tap("Simpan");
      await phone.sees("Data berhasil disimpan");
      const times = db.visits.map((one) => one.visit);
      if (times.join() !== visit) throw new Error(`The service holds ${times}, and held ${visit}`);
    });

    await step("the newest guest stands at the top of a long book", async () => {
      const [visit] = db.visits;
      for (let id = 1; visit && id <= 12; id++) db.visits.push({ ...visit, id: 1000 + id, name: `Tamu ${id}` });
      await phone.tap("Muat ulang");
      await phone.sees("Tamu 3 - 081234567890");
      await phone.tap("Tambah");
      for (const [field, text] of Object.entries({ ...guest, "Masukkan nama pengunjung": "Rina Wati" }))
        await phone.types(field, text);
      await phone.tap("Simpan");
      await phone.sees("Rina Wati - 081234567890");
    });

    await step("a round needs a photo", async () => {
      await phone.tap("Kembali");
      await phone.tap("Patroli");
      await phone.tap("Tambah");
      await phone.tap("Sekolah, Pilih Sekolah");
      await phone.tap("SMA Baitul Vanora");
      await phone.tap("Simpan");
      await phone.sees("Isi bukti patroli minimal 1 foto.");
    });
  },
};

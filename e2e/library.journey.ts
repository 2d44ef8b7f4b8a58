import { next } from "../backend/faults";
import { db } from "../backend/state";
import { Handset } from "./handset/handset";
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { signedIn } from "./signedIn";

/** The books that were lent during the journey, each with its borrower, the latest first. */
const lent = () => db.bookLoans.slice(0, -1).map(({ book_title, by_name }) => `${book_title}: ${by_name}`);

function holds(...loans: string[]) {
  if (lent().join() !== loans.join()) throw new Error(`The library has lent ${lent()}`);
}

async function chooses(phone: Phone, book: string, card: string) {
  await phone.tap("Tambah");
  await phone.tap(/^Buku yang dipinjam/);
  await phone.tap(book);
  await phone.tap(/^Kartu yang digunakan/);
  await phone.tap(card);
}

async function types(phone: Phone, number: string) {
  await phone.tap("Catat NIS");
  await phone.types("Nomor NIS", number);
  await phone.tap("Simpan");
}

export const journey: Journey = {
  title: "A librarian lends books, by number, card and hand",
  camera: "DOMPA-72",
  async walk(phone, step) {
    await step("a loan whose reply is lost is recorded once", async () => {
      await signedIn(phone, "0812 0000 0203");
      await phone.open();
      await phone.tap("Pustakawan");
      await phone.sees("Dewi Lestari", "Anda Belum Melakukan Checkin");
      await phone.tap("Peminjaman Buku");
      await phone.sees("Belum ada peminjaman di tanggal ini.");
      await chooses(phone, "Bulughul Maram", "Kartu Santri");
      next("POST", "borrowedBooks/borrow", "lose");
      await types(phone, "20260063");
      await phone.sees("Tambah Peminjaman", /^Sistem sedang dalam gangguan/, /Bulughul Maram$/);
      await types(phone, "20260063");
      await phone.sees("Perpustakaan", "Peminjam: Hafidz Hakim");
      holds("Bulughul Maram: Hafidz Hakim");
    });

    await step("whoever finds a book lent out takes another one", async () => {
      await chooses(phone, "Negeri 5 Menara", "Kartu Santri");
      await phone.tap("Scan QR");
      await phone.sees("Zahra Saputra", "Semua arsip buku ini sedang dipinjam.", "Tambah Peminjaman");
      if (phone instanceof Handset && phone.sounds !== 1) throw new Error(`The camera gave ${phone.sounds} sounds`);
      await phone.tap(/^Buku yang dipinjam/);
      await phone.tap("Laskar Pelangi");
      await phone.sees("Peminjam: Zahra Saputra");
      holds("Laskar Pelangi: Zahra Saputra", "Bulughul Maram: Hafidz Hakim");
    });

    await step("an employee is written down by hand, and ten taps lend once", async () => {
      await chooses(phone, "Riyadhus Shalihin", "Kartu Karyawan");
      await phone.types("Nama Peminjam", "Slamet Riyadi");
      await phone.types("Nomor Kartu", "11000208");
      await phone.page.getByText("Simpan", { exact: true }).evaluate((button) => {
        for (let tap = 0; tap < 10; tap++) (button as HTMLElement).click();
      });
      await phone.tap("Peminjam: Slamet Riyadi");
      await phone.sees("Detail Peminjaman", "Karyawan", "No. Kartu Karyawan: 11000208");
      holds("Riyadhus Shalihin: Slamet Riyadi", "Laskar Pelangi: Zahra Saputra", "Bulughul Maram: Hafidz Hakim");
    });
  },
};

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { books } from "../../backend/data/books";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { goBack, returnTo } from "../../src/core/navigation";
import { refresh } from "../../src/core/queries";
import { libraryRoutes } from "../../src/features/library/routes";
import { opened, press, showScreen } from "../showScreen";

const DEWI = "0812 0000 0203";
const hafidz = () => ({ id: 63, name: "Hafidz Hakim", nis: "20260063" });

const requests = jest.spyOn(global, "fetch");
beforeEach(() => requests.mockClear());
const bodiesTo = (address: string) =>
  requests.mock.calls.flatMap(([url, init]) =>
    String(url).includes(address) && init?.method === "POST" ? [JSON.parse(String(init.body))] : [],
  );
const sent = () => bodiesTo("borrowedBooks/borrow");

const { event_list, event_form, ...lookups } = libraryRoutes;
const showForm = () => showScreen({ event_form, event_list, ...lookups }, DEWI);

async function choose(field: string, option: string) {
  fireEvent.press(await screen.findByLabelText(new RegExp(`^${field}`)));
  await press(option);
}
/** Goes back to the form with the pupil, as the screens do that look pupils up. */
const find = () => act(() => returnTo("event_form", { student: hafidz() }));

test("a pupil who was found is sent once for each book, and again when they are looked up again", async () => {
  showForm();
  await choose("Kartu yang digunakan", "Kartu Santri");
  find();
  await choose("Buku yang dipinjam", "Negeri 5 Menara");
  await screen.findByText("Semua arsip buku ini sedang dipinjam.");
  expect(sent()).toMatchObject([{ book_id: 4, student_id: 63, by: "student" }]);

  act(() => refresh("book_details"));
  await waitFor(() => expect(requests.mock.calls.filter(([url]) => String(url).includes("details"))).toHaveLength(2));
  expect(sent()).toHaveLength(1);
  find();
  await waitFor(() => expect(sent()).toHaveLength(2));
  await choose("Buku yang dipinjam", "Bulughul Maram");
  await screen.findByText("Peminjam: Hafidz Hakim");
  expect(sent()).toMatchObject([{ book_id: 4 }, { book_id: 4 }, { book_id: 1 }]);
});

test("a typed name drops the pupil, and another book drops the copy of the first", async () => {
  showForm();
  find();
  await choose("Buku yang dipinjam", "Bulughul Maram");
  await choose("Arsip Buku", "PB-102");
  await choose("Buku yang dipinjam", "Riyadhus Shalihin");
  fireEvent.changeText(await screen.findByLabelText("Nama Peminjam"), "Budi");
  await choose("Kartu yang digunakan", "Kartu Santri");
  await choose("Buku yang dipinjam", "Laskar Pelangi");
  await choose("Kartu yang digunakan", "KTP");
  expect(sent()).toEqual([]);
  await press("Simpan");
  await screen.findByText("Peminjam: Budi");
  expect(sent()).toMatchObject([{ book_id: 3, by_name: "Budi", by: "public" }]);
  expect(sent()[0]).not.toHaveProperty("student_id");
  expect(sent()[0]).not.toHaveProperty("archive_no");
});

test("a title or a copy that came as a number is found and chosen as well", async () => {
  const [book] = books;
  if (!book) throw new Error("The library has no book.");
  const kept = { ...book };
  Object.assign(book, { title: 1984, archives: [{ archive_no: 101 }] });
  try {
    showForm();
    fireEvent.press(await screen.findByLabelText(/^Buku yang dipinjam/));
    await screen.findByText("1984");
    fireEvent.changeText(screen.getByPlaceholderText("Cari"), "Sirah");
    // The service hasn't been asked yet.
    expect(screen.queryByText("Data tidak ditemukan.")).toBeNull();
    fireEvent.changeText(screen.getByPlaceholderText("Cari"), "98");
    await press("1984");
    await choose("Arsip Buku", "101");
    await screen.findByLabelText("Arsip Buku, 101");
  } finally {
    Object.assign(book, kept);
  }
});

test("loans, books and details that didn't load can be had with another try", async () => {
  next("GET", "borrowedBooks/list", "break");
  showScreen({ event_list, event_form }, DEWI);
  await press("Coba Lagi");
  await screen.findByText("Belum ada peminjaman di tanggal ini.");
  next("GET", "/books", "break");
  fireEvent.press(screen.getByLabelText("Tambah"));
  fireEvent.press(await screen.findByLabelText(/^Buku yang dipinjam/));
  await press("Coba Lagi");
  next("GET", "books/details", "break");
  await press("Laskar Pelangi");
  await screen.findByText("Coba Lagi");
  expect(screen.getByRole("button", { name: "Simpan" })).toBeDisabled();
  await press("Coba Lagi");
  await screen.findByLabelText(/^Arsip Buku/);
});

test("a pupil who is found after the librarian has gone back borrows nothing", async () => {
  showScreen({ event_form, ...lookups }, DEWI);
  await choose("Buku yang dipinjam", "Laskar Pelangi");
  await choose("Kartu yang digunakan", "Kartu Santri");
  await press("Catat NIS");
  await press("Simpan");
  await screen.findByText("NIS tidak boleh kosong");
  fireEvent.changeText(screen.getByLabelText("Nomor NIS"), "20260063");
  await press("Simpan");
  act(goBack);
  await waitFor(() => expect(requests.mock.calls.some(([url]) => String(url).includes("nis=20260063"))).toBe(true));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(sent()).toEqual([]);
  expect(db.bookLoans).toHaveLength(1);
});

test("a scanner's short codes are numbers and its longer ones cards", async () => {
  showScreen({ add_participant_scan_tool: lookups.add_participant_scan_tool, ...opened("event_form") }, DEWI);
  const scan = async (code: string) => {
    const field = await screen.findByLabelText("Kode kartu");
    fireEvent.changeText(field, code);
    fireEvent(field, "submitEditing");
    await screen.findByText("Scan QR atau Barcode Kartu Santri");
  };
  await scan("1".repeat(20));
  await scan("1".repeat(21));
  expect(bodiesTo("students/qrscan")).toEqual([
    { qrcode: "1".repeat(21), by_uid: 3, by_uname: "Dewi Lestari", event_id: 0 },
  ]);
  next("GET", "students/search", "refuse", "Layanan sedang tutup.");
  await scan("20260063");
  await screen.findByText("Layanan sedang tutup.");
  fireEvent.changeText(await screen.findByLabelText("Kode kartu"), "20260063");
  fireEvent(await screen.findByLabelText("Kode kartu"), "submitEditing");
  await screen.findByText(/event_form .*Hafidz Hakim/);
});

test("a loan that began on another day than the list shows is told", async () => {
  const { event_list, ...others } = libraryRoutes;
  showScreen({ event_list, ...others }, DEWI);
  fireEvent.press(await screen.findByLabelText("Tambah"));
  await choose("Buku yang dipinjam", "Laskar Pelangi");
  fireEvent.changeText(await screen.findByLabelText("Nama Peminjam"), "Budi");
  fireEvent.press(screen.getByLabelText(/^Dipinjam mulai tanggal/));
  fireEvent(await screen.findByLabelText("Tahun"), "accessibilityAction", { nativeEvent: { actionName: "decrement" } });
  await press("Pilih");
  await press("Simpan");
  await screen.findByText("Peminjaman Laskar Pelangi oleh Budi berhasil disimpan.");
  await screen.findByText("Belum ada peminjaman di tanggal ini.");
});

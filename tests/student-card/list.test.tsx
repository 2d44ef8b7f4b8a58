import { fireEvent, screen } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { BRANCH_APP_DATA } from "../../src/core/branchConfig";
import { refresh } from "../../src/core/queries";
import { gone, press } from "../showScreen";
import { showStudents, siti } from "./showStudents";

const wahyu = "0812 0000 0214";
const search = async (number: string) => {
  fireEvent.changeText(await screen.findByPlaceholderText("Masukkan NIS"), number);
  await press("Cari");
};

test("only an accepted guardian sees a balance and pays from here", async () => {
  db.links = db.links.filter(({ decision }) => decision !== "approved");
  showStudents("Santri", { phone: wahyu });
  await press("Ditolak");
  await screen.findByText("Apakah Anda yakin untuk menghapus Santri?");
  expect(screen.queryByText("Isi Saldo")).toBeNull();
  expect(screen.queryByText(/^Rp/)).toBeNull();
});

test("a list that didn't load isn't empty", async () => {
  next("GET", "students/balance/list", "break");
  db.links = [];
  showStudents("Santri");
  await press("Coba Lagi");
  await screen.findByText("Anda belum menambahkan Santri.");
});

test("who pays for others finds them at the chosen institution, also after the list of institutions has reloaded", async () => {
  showStudents("Santri", { params: { isParent: false }, stubs: ["Isi Kartu Santri"] });
  await press("Dunavi");
  await press("Kasava");
  await gone("Pilih Pesantren");
  refresh("pesantren_list");
  await search("20260090");
  await screen.findByText("Santri dengan NIS 20260090 tidak ditemukan");
  await press("Kasava");
  await press("Dunavi");
  await press("Cari");
  await press("Zaki Firdaus");
  const [forZaki] = screen.getAllByText("Isi Saldo");
  fireEvent.press(forZaki as never);
  await screen.findByText(/^Isi Kartu Santri {.*"account_no":"2010000090".*"account_student":90/);
});

test("an institution whose schools give their own student numbers offers all schools, at the second try, too", async () => {
  const fetch = jest.spyOn(global, "fetch");
  jest.replaceProperty(BRANCH_APP_DATA, "code", "102");
  next("GET", "/school", "break");
  showStudents("Tambahkan Santri");
  await press("Coba Lagi");
  await gone("Coba Lagi");
  fireEvent.press((await screen.findAllByText("Pilih Sekolah")).at(-1) as never);
  await press("SMP Baitul Vanora");
  const asked = fetch.mock.calls.map(([address]) => String(address).split("/").at(-1));
  expect(asked).toContain("school?limit=100&page=0&pagination=false&search=");
  jest.restoreAllMocks();
});

test("a student without a card can't be paid for", async () => {
  showStudents("Santri", { params: { isParent: false } });
  db.links = [];
  await search("20260066");
  await screen.findByText("*Santri belum memiliki kartu.");
  expect(screen.queryByText("Isi Saldo")).toBeNull();
});

test("a scanned card finds its student, and an unknown card closes the sheet", async () => {
  showStudents("Tambahkan Santri", { phone: siti, params: { qrData: "DOMPA-75" } });
  await press("Tambahkan");
  expect(await screen.findAllByText("Menunggu Verifikasi")).toHaveLength(2);
  screen.unmount();
  showStudents("Tambahkan Santri", { phone: siti, params: { qrData: "https://contoh.example" } });
  await screen.findByText("Santri tidak ditemukan.");
  await gone("Memuat");
});

test("a scanned card is looked up in the sheet, which opens at once", async () => {
  const answer = global.fetch;
  const late = new Promise<Response>(() => {});
  jest.spyOn(global, "fetch").mockImplementation((asked, ...more) => {
    const address = asked instanceof Request ? asked.url : String(asked);
    return address.includes("qrscan") ? late : answer(asked, ...more);
  });
  showStudents("Tambahkan Santri", { phone: siti, params: { qrData: "DOMPA-75" } });
  await screen.findByText("Cari");
  await screen.findByLabelText("Memuat");
  jest.restoreAllMocks();
});

test("a student can be added again after a lost reply, and is in the list only once", async () => {
  showStudents("Tambahkan Santri", { params: { qrData: "DOMPA-75" } });
  next("POST", "students/add_guardian", "lose");
  await press("Tambahkan");
  await screen.findByText(/^Sistem sedang dalam gangguan/);
  await press("Tambahkan");
  await screen.findByText("Penambahan Santri berhasil.");
  expect(db.links.filter(({ guardian, student }) => guardian === 1 && student === 75)).toHaveLength(1);
});

test("a guardian who can't add a student reads why, and the found student stays on the screen", async () => {
  showStudents("Tambahkan Santri");
  fireEvent.changeText(await screen.findByLabelText("Masukkan NIS dari Santri"), "2610189");
  await press("Cari");
  await press("Tambahkan");
  await screen.findByText("Santri ini sudah ada di daftar Anda.");
  screen.getByText("Hafidz Hakim");
});

import { act, fireEvent, screen } from "@testing-library/react-native";
import { calendar } from "../../backend/data/admission";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { navigate } from "../../src/core/navigation";
import { admissionRoutes } from "../../src/features/admission/routes";
import { holdBack } from "../holdBack";
import { opened, press, showScreen } from "../showScreen";

afterEach(() => jest.restoreAllMocks());

const [siti, ahmad] = ["0812 0000 0201", "0812 0000 0202"];
const { forms_student, ...others } = admissionRoutes;
const types = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(label), text);

it("registers a child once whose name was mended after a lost reply", async () => {
  const before = db.candidates.length;
  const initialParams = { registration: calendar() };
  showScreen({ forms_student: { ...forms_student, initialParams }, ...others }, siti);
  await types("Nama Lengkap Santri", "Fatih Rahmn");
  await types("NISN", "0123456789");
  next("POST", "/ppdb/registration", "lose");
  await press("Simpan");
  await screen.findByText(/^Sistem sedang dalam gangguan/);
  await types("Nama Lengkap Santri", "Fatih Rahman");
  await press("Simpan");
  await screen.findByText("Fatih Rahman");
  expect(db.candidates.slice(before)).toMatchObject([{ name: "Fatih Rahman", nisn: "0123456789" }]);
});

it("leaves whoever has left the form where they are", async () => {
  const { welcome: _, ...fromHome } = admissionRoutes;
  showScreen({ ...fromHome, ...opened("main") }, ahmad);
  for (const words of ["Husna Fauzan", "2. Lengkapi Data"]) await press(words);
  fireEvent.press(await screen.findByLabelText("Data Lainnya"));
  await types("Riwayat Penyakit", "Asma");
  fireEvent.press(screen.getByText("Simpan"));
  fireEvent.press(screen.getByLabelText("Kembali"));
  fireEvent.press(screen.getByText("Keluar"));
  await screen.findByText("Kelengkapan Data");
  await act(() => new Promise((reply) => setTimeout(reply, 100)));
  expect(db.candidates.find(({ name }) => name === "Husna Fauzan")?.disease_remarks).toBe("Asma");
  expect(screen.getByText("Kelengkapan Data")).toBeOnTheScreen();
});

it("pulls nobody back who has left the search for a number", async () => {
  const { welcome, check, ...more } = admissionRoutes;
  showScreen({ welcome, check, ...more, ...opened("main") }, ahmad);
  await screen.findByText(/^Selamat datang calon/);
  act(() => navigate("check"));
  fireEvent.changeText(await screen.findByLabelText(/^Nomor Pendaftaran/), db.candidates[0]?.nup ?? "");
  const answer = holdBack((_, address) => address.includes("/student?"));
  await press("Lanjutkan");
  fireEvent.press(screen.getByLabelText("Kembali"));
  await screen.findByText(/^Selamat datang calon/);
  await answer();
  await act(() => new Promise((reply) => setTimeout(reply, 100)));
  expect(screen.queryByText(/^main/)).toBeNull();
});

/** The family looks at one child's registration. */
function opens(child: string) {
  const initialParams = { data: { nup: db.candidates.find(({ name }) => name === child)?.nup } };
  const { student_detail, ...more } = admissionRoutes;
  showScreen({ student_detail: { ...student_detail, initialParams }, ...more }, ahmad);
}

it("leaves the family at the step they chose while the fee was still unknown", async () => {
  const answer = holdBack((_, address) => address.includes("/registration/fee"));
  opens("Husna Fauzan");
  await press("2. Lengkapi Data");
  await answer();
  await act(() => new Promise((reply) => setTimeout(reply, 100)));
  expect(screen.getByText("Kelengkapan Data")).toBeOnTheScreen();
});

it("offers another try for what a section waits for", async () => {
  next("GET", "/registration/schools", "break");
  opens("Husna Fauzan");
  await press("2. Lengkapi Data");
  await press("Coba Lagi");
  await screen.findByLabelText("Dokumen Pelengkap");
});

it("asks again whether the school still takes registrations before a fee is paid", async () => {
  next("GET", "/calendar/registration", "break");
  opens("Umar Fauzan");
  await press("Coba Lagi");
  await screen.findByText("Bayar Formulir");
});

import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { holdBack } from "../holdBack";
import { gone, press } from "../showScreen";
import { showChild } from "./showChild";

const field = "Masukkan Komentar Anda Tentang Hal Tersebut";
const write = (text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const replies = () =>
  db.records.flatMap(({ kind, guardian_reply }) => (guardian_reply ? [[kind, guardian_reply]] : []));

test.each([
  ["santri_kesehatan", "Parasetamol 3 x 1", "medical"],
  ["santri_konseling", "Adaptasi di asrama (25)", "counseling"],
  ["santri_perizinan", "Acara keluarga", "permit"],
  ["santri_pelanggaran", "Membersihkan halaman asrama.", "security"],
  ["santri_prestasi", "Juara 2 Lomba Pidato", "achievement"],
  ["santri_karakter", "Shalat Subuh Berjamaah", "attendance"],
  ["santri_presensi", "Hadir", "attendance"],
] as const)("%s shows %s, and a comment on it", async (route, text, kind) => {
  showChild(route);
  await screen.findAllByText(text);
  await press("Komentar");
  await screen.findByText("Tambah Komentar");
  write("Terima kasih.");
  await press("Tambah Komentar");
  await gone("Tambah Komentar");
  await screen.findByText("Terima kasih.");
  expect(replies()).toEqual([[kind, "Terima kasih."]]);
});

test("a comment stays in its sheet when the reply is lost, and then shows in the list", async () => {
  showChild("santri_konseling");
  await press("Komentar");
  await screen.findByText("Tambah Komentar");
  next("POST", "student/reply", "lose");
  write("Terima kasih.");
  await press("Tambah Komentar");
  await screen.findByText(/Sistem sedang dalam gangguan/);
  await screen.findByDisplayValue("Terima kasih.");
  fireEvent.press(screen.getByLabelText("Tutup"));
  await gone("Tambah Komentar");
  await screen.findByText("Terima kasih.");
});

test("a late reply about one record changes nothing in the sheet of the next one", async () => {
  const deliver = holdBack((method) => method === "POST");
  showChild("santri_perizinan");
  await press("Komentar");
  await screen.findByText("Tambah Komentar");
  write("Yang pertama.");
  await press("Tambah Komentar");
  fireEvent.press(screen.getByLabelText("Tutup"));
  await gone("Tambah Komentar");

  fireEvent.press(screen.getAllByText("Komentar")[1] as never);
  await screen.findByText("Tambah Komentar");
  write("Yang kedua.");
  await deliver();
  await waitFor(() => expect(replies()).toEqual([["permit", "Yang pertama."]]));
  await screen.findByText("Yang pertama.");
  await screen.findByDisplayValue("Yang kedua.");
  jest.restoreAllMocks();
});

test("guardians see only the checkups that the school has published, and can reload a list that failed", async () => {
  next("GET", "medical", "break");
  showChild("santri_kesehatan");
  await press("Coba Lagi");
  await screen.findByText("Sakit kepala");
  expect(screen.queryByText("Pemeriksaan berkala")).toBeNull();
});

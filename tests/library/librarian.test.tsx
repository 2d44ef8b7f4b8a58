import { act, screen } from "@testing-library/react-native";
import { applicationsOf, decide } from "../../backend/applications";
import { next } from "../../backend/faults";
import { refresh } from "../../src/core/queries";
import { librarianRoutes } from "../../src/features/staff/routes";
import { opened, press, showScreen } from "../showScreen";

const SITI = "0812 0000 0201";

test("a librarian asks for leave at their own buildings", async () => {
  showScreen({ profile: librarianRoutes.profile, ...opened("academics", "library") }, "0812 0000 0203");
  await screen.findByText("Pustakawan");
  await press("Izin");
  const leave = { role: "librarian", buildings: [{ building_id: 1, building_name: "Perpustakaan Pusat" }] };
  await screen.findByText(`academics ${JSON.stringify({ screen: "employee-leave", params: leave })}`);
});

test("whoever wants to be a librarian learns what became of it", async () => {
  next("GET", "librarian_verification/user", "break");
  showScreen({ welcome: librarianRoutes.librarian_welcome }, SITI);
  await press("Coba Lagi");
  await press("Verifikasi Sebagai Pustakawan");
  await screen.findByText("Harap memilih minimal satu sekolah");
  await press("Perpustakaan Pusat");
  await press("Perpustakaan Putri");
  await press("Verifikasi Sebagai Pustakawan");
  await screen.findByText("Permintaan Anda telah kami kirim");
  expect(applicationsOf(1, "librarian")).toMatchObject([{ place: 1 }, { place: 2 }]);
  decide(SITI, "librarian", "rejected", "Belum terdaftar");
  act(() => refresh("Tsatus"));
  await screen.findByText("Alasan : Belum terdaftar");
});

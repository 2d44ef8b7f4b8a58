import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { setFilter } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { scoringRoutes } from "../../src/features/evaluation/routes";
import { filterOf, type ScoringSelection } from "../../src/features/evaluation/scoring/selection";
import { press, showScreen, signIn } from "../showScreen";
import { abdullah, ahmad, hafidz, openForm, rizky, scoringOf } from "./openForm";

const { academic } = scoringOf(hafidz);
const pramuka = { ...scoringOf(hafidz), academic: { ...academic, program_id: 1, program_name: "Pramuka" } };

test("a score that can't be read can't be written over, and fills the form once it is there", async () => {
  next("GET", "xtracurricula/student/report", "break");
  await openForm(scoringRoutes.add_nilai_program, pramuka, rizky);
  await screen.findByText("Coba Lagi");
  expect(screen.queryByText(/^(Simpan|Update)$/)).toBeNull();
  await press("Coba Lagi");
  await screen.findByText("Update");
  const field = await screen.findByLabelText("Nilai");
  for (const [typed, shown] of [
    ["10", "10"],
    ["101", "10"],
    ["-1", "10"],
    [" ", "10"],
    ["1a", "10"],
    ["0", "0"],
    ["", ""],
  ]) {
    fireEvent.changeText(field, typed);
    await waitFor(() => expect(field.props.value).toBe(shown));
  }
  await press("Update");
  await screen.findByText("Penilaian Hafidz Hakim berhasil diupdate.");
  expect(db.scores.programScores[0]?.value).toBeNull();
});

/** Opens the list of students where a teacher has last left the filter. */
function openFiltered(phone: string, academic: ScoringSelection, userType: string) {
  signIn(phone);
  store.dispatch(setFilter(filterOf(academic, { t_id: 200 })));
  showScreen({ nilai_akademik: { ...scoringRoutes.nilai_akademik, initialParams: { userType } } });
}

test("a tutor asks as a tutor, also where a teacher has left the filter", async () => {
  openFiltered(rizky, pramuka.academic, "Tutor");
  await screen.findByText("Hafidz Hakim");
  expect(screen.queryByText("Peringkat Harian")).toBeNull();
});

test("nobody sees the scores of a class that they don't teach", async () => {
  await openForm(scoringRoutes.add_nilai_akademik, scoringOf(abdullah), "0812 0000 0203");
  await waitFor(() => expect(screen.getAllByText("Anda tidak mengajar kelas ini.")).toHaveLength(2));
  expect(screen.queryByText("Tambah Penilaian")).toBeNull();
});

test("a class whose students didn't load isn't empty", async () => {
  next("GET", "course/students", "break");
  openFiltered(ahmad, academic, "Guru");
  await press("Coba Lagi");
  await screen.findByText("Hafidz Hakim");
  fireEvent.changeText(screen.getByPlaceholderText(/^Masukkan/), "zaki");
  await waitFor(() => expect(screen.queryByText("Hafidz Hakim")).toBeNull());
});

import { screen, waitFor } from "@testing-library/react-native";
import { scoringRoutes } from "../../src/features/evaluation/routes";
import { press, showScreen } from "../showScreen";

test("tutor", async () => {
  const spy = jest.spyOn(global, "fetch");
  showScreen({ nilai_akademik: { ...scoringRoutes.nilai_akademik, initialParams: { userType: "Tutor" } } }, "0812 0000 0204");
  await screen.findByText("Tentukan Filter Siswa Dahulu");
  await waitFor(() => screen.getByLabelText("Tentukan Filter"));
  require("@testing-library/react-native").fireEvent.press(screen.getByLabelText("Tentukan Filter"));
  await press("Pilih Sekolah");
  const { fireEvent } = require("@testing-library/react-native");
  fireEvent.press(screen.getByLabelText("Pilih Sekolah"));
  await press("SMP Baitul Vanora");
  await new Promise((r) => setTimeout(r, 500));
  console.log(spy.mock.calls.map(([u]) => String(u)).join("\n"));
});

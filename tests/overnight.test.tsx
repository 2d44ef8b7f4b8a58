/** Pages about today that are left open overnight. Their requests name no day, so an old reply looks like a new one. */
import { act, screen } from "@testing-library/react-native";
import { next } from "../backend/faults";
import { db } from "../backend/state";
import { clearUser, setAttendanceUser } from "../src/core/slices/main";
import { store } from "../src/core/store";
import { attendanceRoutes } from "../src/features/attendance/routes";
import { campusRoutes } from "../src/features/campus/routes";
import { comeBackAt, itIs } from "./clock";
import { gone, showScreen } from "./showScreen";

const HAFIDZ = 63;
const date = "2026-12-22";

function showsGate() {
  act(() => void store.dispatch(setAttendanceUser({ id: 1, name: "Gerbang Utama", location: "Gerbang Timur" })));
  db.passages.push({ id: 1, station: 1, student: HAFIDZ, date, status: "late" });
  const initialParams = { type: "attendance", eAttendanceURLType: "general" };
  showScreen({ participant: { ...attendanceRoutes.participant, initialParams } });
}
function showsLessons() {
  showScreen({ teacher_journal: attendanceRoutes.teacher_journal }, "0812 0000 0202");
}
function showsLecturer() {
  const [start_lat, start_long] = ["-7.05", "110.39"];
  db.lecturerDays.push({ user: 5, date, start: `${date} 08:00:00`, selfie: "", start_lat, start_long });
  showScreen({ PresensiDosen: campusRoutes.PresensiDosen }, "0812 0000 0205");
}

test.each([
  ["pupils at a gate", showsGate, "attendance/general", "Hafidz Hakim"],
  ["lessons", showsLessons, "teacher/schedules", "Kelas VII-A"],
  ["check-in of a lecturer", showsLecturer, "lecturer/attendance/single", "Checkout"],
])("after a week, an open page drops the old %s if the service can't be reached", async (_, show, path, words) => {
  itIs(`${date}T19:00`);
  show();
  await screen.findByText(words);
  for (let load = 0; load < 5; load++) next("GET", path, "break");
  comeBackAt("2026-12-29T05:00");
  await gone(words);
  act(() => void store.dispatch(clearUser()));
});

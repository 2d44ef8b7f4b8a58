import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import * as Location from "expo-location";
import { recordId } from "../../backend/applications";
import { campusPlace } from "../../backend/data/college";
import type { Workday } from "../../backend/data/workdays";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { navigate, type RouteName } from "../../src/core/navigation";
import { setLatLong } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { campusRoutes } from "../../src/features/campus/routes";
import { staffRoutes } from "../../src/features/staff/routes";
import { formatDateTime } from "../../src/helpers/dates";
import { comeBackAt, itIs } from "../clock";
import { gone, opened, press, showScreen } from "../showScreen";
import { tellsNothing } from "../tellsNothing";

jest.mock("expo-location", () => ({
  Accuracy: { High: 4 },
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: jest.fn(),
}));

const gate = { lat: -7.05, long: 110.39 };

/** Puts the phone some metres north of the gate. Up to 20 m count as inside. */
function stand(metres: number, { lat, long } = gate) {
  const coords = { latitude: lat + metres / 111_195, longitude: long };
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue({ coords } as Location.LocationObject);
}

type Params = { type?: string; id?: number; teacher?: object; tutor?: object; attendance?: object };

function open(phone: string, route: keyof typeof staffRoutes, initialParams: Params) {
  store.dispatch(setLatLong({ lat: -7, long: 110 }));
  showScreen({ [route]: { ...staffRoutes[route], initialParams } }, phone);
}

afterEach(() => jest.restoreAllMocks());

const button = (name: string | RegExp) => screen.findByRole("button", { name });
const workingOf = (user: number) => db.workdays.filter((day) => day.user === user && day.end_status === "starting");

async function chooseGate() {
  await press("Klik untuk memilih sekolah");
  await press("SMA Baitul Vanora");
  await press("Klik untuk memilih lokasi");
  await press("Gerbang Utama");
}

async function takeSelfie() {
  fireEvent.press(await button("Foto Selfie, selfie.png"));
  await button("Foto Selfie, terisi");
}

test("a teacher can't check in outside the chosen place; inside, ten taps make one check-in", async () => {
  stand(40);
  open("0812 0000 0202", "general_checkin", { type: "teacher", id: recordId(2, "teacher") });
  await chooseGate();
  await screen.findByText(/^Anda berada 15 meter di luar Area\. jika anda/);
  expect(screen.queryByText("Foto Selfie")).toBeNull();
  stand(10);
  fireEvent.press(await button("Muat ulang"));
  await takeSelfie();

  await press("Gerbang Utama");
  await press("Aula");
  await waitFor(async () => expect(await button("Checkin")).toBeDisabled());
  await screen.findByText(/^Anda berada 15\d meter/);
  await press("Aula");
  await press("Gerbang Utama");

  await waitFor(async () => expect(await button("Checkin")).toBeEnabled());
  const checkIn = await button("Checkin");
  for (let tap = 0; tap < 10; tap++) fireEvent.press(checkIn);
  await screen.findByText(/^Checkin di Gerbang Utama SMA Baitul Vanora, pada tanggal \d\d .* jam \d\d\.\d\d$/);
  expect(await button("Checkin")).toBeDisabled();
  expect(workingOf(2)).toHaveLength(1);
});

test("yesterday's selfie doesn't check a teacher in today", async () => {
  itIs("2026-12-21T19:00");
  stand(0);
  open("0812 0000 0202", "general_checkin", { type: "teacher", id: recordId(2, "teacher") });
  await chooseGate();
  await takeSelfie();
  comeBackAt("2026-12-22T05:00");
  await button("Foto Selfie, selfie.png");
  expect(await button("Checkin")).toBeDisabled();
});

test("a teacher hears that their address didn't load, and can try again", async () => {
  next("POST", "geolocation", "break");
  stand(0);
  open("0812 0000 0202", "general_checkin", { type: "teacher", id: recordId(2, "teacher") });
  await screen.findByText("Alamat lokasi Anda belum diketahui.");
  await chooseGate();
  fireEvent.press(await button("Muat ulang"));
  await takeSelfie();
  await gone("Alamat lokasi Anda belum diketahui.");
});

const lecturer = "0812 0000 0205";
const { PresensiDosen } = campusRoutes;

test.each([
  ["whose address isn't known", "/geolocation", "Alamat lokasi Anda belum diketahui."],
  ["whose college has no place", "attendance/school", "Lokasi Anda"],
])("a lecturer %s can check in", async (_, path, sees) => {
  tellsNothing(path);
  stand(90, campusPlace);
  showScreen({ ...opened("before"), PresensiDosen }, lecturer);
  await screen.findByText("before {}");
  act(() => navigate("PresensiDosen" as RouteName));
  await screen.findByText(sees);
  expect(await button("CheckIn")).toBeDisabled();
  fireEvent.press(await button(/^Foto Selfi di Lokasi/));
  await button("Foto Selfi di Lokasi, terisi");
  await press("CheckIn");
  await screen.findByText(/^before/);
  expect(db.lecturerDays).toHaveLength(1);
});

test("a lecturer outside the campus can't check in, also if their address isn't known", async () => {
  tellsNothing("/geolocation");
  stand(150, campusPlace);
  showScreen({ PresensiDosen }, lecturer);
  await screen.findByText(/^Anda berada 150 meter di luar Area Kampus/);
  fireEvent.press(await button(/^Foto Selfi di Lokasi/));
  await button("Foto Selfi di Lokasi, terisi");
  expect(await button("CheckIn")).toBeDisabled();
});

test("a teacher whose address isn't known can check in", async () => {
  tellsNothing("/geolocation");
  stand(10);
  open("0812 0000 0202", "general_checkin", { type: "teacher", id: recordId(2, "teacher") });
  await chooseGate();
  await takeSelfie();
  await press("Checkin");
  await screen.findByText(/^Checkin di Gerbang Utama/);
});

test("a paramedic who works at home gives a reason, and can check in anywhere", async () => {
  stand(5000);
  open("0812 0000 0207", "general_checkin", { type: "paramedic" });
  await press("Klik untuk memilih sekolah");
  await press("SMP Baitul Vanora");
  await press("Bekerja di rumah");
  await takeSelfie();
  expect(await button("Checkin")).toBeDisabled();
  fireEvent.changeText(await screen.findByLabelText("Alasan Anda"), "Anak sakit");
  fireEvent.press(await button("Checkin"));
  await screen.findByText(/^Checkin di SMP Baitul Vanora, pada/);
  expect(workingOf(7)).toMatchObject([{ type: "paramedic", wfh_notes: "Anak sakit", gate: undefined }]);
});

/** The day of a user who has checked in this morning. */
function startDay(user: number, type: string): Workday {
  const start = formatDateTime(new Date(), "YYYY-MM-DD 06:45:00");
  const day: Workday = { id: 1, user, type, start, end_status: "starting", selfie: "" };
  db.workdays.push(day);
  return day;
}

test.each([
  ["teacher_checkin", "teacher", 2],
  ["tutor_checkin", "tutor", 4],
  ["employee_checkin", "employee", 2],
  ["hostel_checkin", "employee", 2],
  ["ustadz_checkin", "ustadz", 2],
] as const)("%s checks out a user who works as %s", async (route, type, user) => {
  stand(0);
  const day = startDay(user, type);
  const record = { id: recordId(user, type) };
  open(`0812 0000 020${user}`, route, { teacher: record, tutor: record, attendance: day });
  const explained = route === "hostel_checkin";
  if (explained) {
    await screen.findByText(/^Anda berada di luar Area\. Harap isi alasan/);
    expect(await button("Checkout")).toBeDisabled();
    fireEvent.changeText(await screen.findByLabelText("Alasan Anda"), "Rapat dinas");
  }
  fireEvent.press(await button("Checkout"));
  await screen.findByText("Checkout Berhasil !!!");
  expect(day).toMatchObject({ end_status: "approved", end_remarks: explained ? "Rapat dinas" : "" });
});

test("who comes back to the area after typing a reason checks out without it", async () => {
  stand(500);
  const day = startDay(2, "employee");
  const attendance = { ...day, start_lat: gate.lat, start_long: gate.long, place: { max_radius: 100 } };
  open("0812 0000 0202", "hostel_checkin", { attendance });
  fireEvent.changeText(await screen.findByLabelText("Alasan Anda"), "Rapat dinas");
  stand(0);
  await press("Muat ulang");
  await gone("Alasan Anda");
  await press("Checkout");
  await screen.findByText("Checkout Berhasil !!!");
  expect(day.end_remarks).toBe("");
});

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { meetings, timetable } from "../../backend/data/lessons";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { goBack, navigate, type RouteName } from "../../src/core/navigation";
import { refresh } from "../../src/core/queries";
import { listName } from "../../src/features/attendance/requests";
import { attendanceRoutes } from "../../src/features/attendance/routes";
import { picketRoutes } from "../../src/features/picket/routes";
import { dayOf } from "../../src/helpers/dates";
import { holdBack } from "../holdBack";
import { sendAs } from "../sendAs";
import { opened, press, showScreen } from "../showScreen";

const AHMAD = "0812 0000 0202"; // teacher
const RIZKY = "0812 0000 0204"; // tutor
const SLAMET = "0812 0000 0208"; // picket officer
const HAFIDZ = 63;

const [meeting] = meetings();
const lesson = timetable().find(({ class_name, instructor_id }) => class_name === "B" && instructor_id === 2);
const selectedDate = new Date().toISOString();
const activity_date = dayOf(selectedDate);

const markOf = (pupil: number) => db.attendance.find(({ student }) => student === pupil);
const statusOf = (pupil: number) => markOf(pupil)?.status;
const statuses = () => db.attendance.filter(({ status }) => status !== "present").map(({ status }) => status);

async function picks(menu: string, from: string, to: string) {
  fireEvent.press(await screen.findByLabelText(`${menu}: ${from}`));
  await press(to);
  await screen.findByLabelText(`${menu}: ${to}`);
}
const marks = (name: string, from: string, to: string) => picks(`Status ${name}`, from, to);
/** Marks a pupil as a tutor, who is asked after each mark, and says yes. */
async function agrees(name: string, from: string, to: string) {
  await marks(name, from, to);
  await press("Lanjutkan");
}

function showMeeting() {
  const initialParams = { item: meeting, selectedDate, type: "attendance", role: "tutor" };
  showScreen({ ...opened("elsewhere"), participant: { ...attendanceRoutes.participant, initialParams } }, RIZKY);
  act(() => navigate("participant" as RouteName));
}

const wait = (time: number) => act(() => new Promise((done) => setTimeout(done, time)));

afterEach(() => jest.restoreAllMocks());

test("a tutor's reloading list doesn't overwrite what somebody else marks meanwhile", async () => {
  showMeeting();
  await waitFor(() => expect(db.attendance).toHaveLength(3));
  const deliver = holdBack((method) => method === "GET");
  act(() => refresh(listName(meeting)));
  await wait(50);
  const students = [{ student_id: HAFIDZ, attendance: "sick" }];
  await sendAs(SLAMET, "attendance/program/attendances", { program_schedule_id: meeting?.id, activity_date, students });
  await deliver();
  await wait(200);
  expect(statusOf(HAFIDZ)).toBe("sick");
});

const listsRead = () =>
  jest.mocked(fetch).mock.calls.filter(([address]) => String(address).includes("program/students"));

/** How many milliseconds the clock is ahead of the real time. */
let passed = 0;

/** Marks Hafidz as a picket officer, a minute after the tutor has opened the list. */
async function officerMarks(mark: object) {
  const { now } = Date;
  passed = 60_000;
  jest.spyOn(Date, "now").mockImplementation(() => now() + passed);
  const students = [{ student_id: HAFIDZ, ...mark }];
  await sendAs(SLAMET, "attendance/program/attendances", { program_schedule_id: meeting?.id, activity_date, students });
}

/** Types a note about Hafidz, who is the first pupil in the list. */
const notes = async () =>
  fireEvent.changeText((await screen.findAllByPlaceholderText(/catatan$/))[0] as never, "Pulang");

test.each([
  ["note", { notes: "Pulang" }, notes],
  ["activeness", { perform: "active" }, () => picks("Keaktifan Hafidz Hakim", "Pasif", "Aktif")],
])(
  "a tutor who sends a pupil's %s keeps the status that an officer has given meanwhile",
  async (_, expected, change) => {
    showMeeting();
    await screen.findByLabelText("Status Hafidz Hakim: Hadir");
    await officerMarks({ attendance: "sick" });
    await change();
    await press("Lanjutkan");
    await screen.findByText("Absensi berhasil disimpan !!!");
    expect(markOf(HAFIDZ)).toMatchObject({ status: "sick", ...expected });
  },
);

test("a tutor's marks keep an officer's note, and several quick marks read the list only once", async () => {
  showMeeting();
  await screen.findByLabelText("Status Hafidz Hakim: Hadir");
  await officerMarks({ attendance: "present", notes: "Pulang lebih awal" });
  const deliver = holdBack((method) => {
    passed += 12_000;
    return method === "POST";
  });
  await agrees("Hafidz Hakim", "Hadir", "Sakit");
  await agrees("Hafidz Hakim", "Sakit", "Telat");
  await agrees("Hafidz Hakim", "Telat", "Bolos");
  await deliver();
  await screen.findByText("Absensi berhasil disimpan !!!");
  expect(markOf(HAFIDZ)).toMatchObject({ status: "absent", notes: "Pulang lebih awal" });
  expect(listsRead()).toHaveLength(2);
});

test("a tutor can't leave while marks are being sent, and reads for whom a mark was refused", async () => {
  showMeeting();
  await waitFor(() => expect(db.attendance).toHaveLength(3));
  const names = (await screen.findAllByLabelText(/^Status /)).map(
    ({ props }) => /^Status (.*):/.exec(props.accessibilityLabel)?.[1] ?? "",
  );
  const deliver = holdBack((method) => method === "POST");
  for (const name of names) await agrees(name, "Hadir", "Sakit");
  act(goBack);
  await press("Lanjut Mengisi");
  next("POST", "program/attendances", "refuse", "Absensi sudah ditutup.");
  await deliver();
  await screen.findByText(`${names[1]}: Absensi sudah ditutup.`);
  expect(statuses()).toEqual(["sick", "sick"]);
  await screen.findByLabelText(`Status ${names[1]}: Hadir`);
  expect(listsRead()).toHaveLength(1);
  act(goBack);
  await screen.findByText(/^elsewhere/);
});

test("the way back from the question undoes the mark, and the next mark asks again", async () => {
  showMeeting();
  await marks("Hafidz Hakim", "Hadir", "Sakit");
  fireEvent(await screen.findByText("Lanjutkan"), "requestClose");
  await screen.findByLabelText("Status Hafidz Hakim: Hadir");
  await agrees("Hafidz Hakim", "Hadir", "Bolos");
  await waitFor(() => expect(statusOf(HAFIDZ)).toBe("absent"));
});

test("a teacher who saves a class keeps what an officer has saved meanwhile", async () => {
  const initialParams = { item: lesson, selectedDate, type: "attendance", role: "teacher" };
  showScreen({ participant: { ...attendanceRoutes.participant, initialParams } }, AHMAD);
  await marks("Zahra Saputra", "Hadir", "Sakit");
  const students = [{ student_id: HAFIDZ, attendance: "absent" }];
  await sendAs(SLAMET, "attendance/course/attendances", { course_schedule_id: lesson?.id, activity_date, students });
  next("GET", "course/students", "break");
  await press("Simpan");
  await press("Lanjutkan");
  await screen.findByText(/gangguan/);
  expect(statuses()).toEqual(["absent"]);
  await press("Simpan");
  await press("Lanjutkan");
  await screen.findByText("Absensi berhasil disimpan !!!");
  expect(statuses().sort()).toEqual(["absent", "sick"]);
});

test("an officer can mark more pupils during a save, and the page then stays open", async () => {
  const { class_student_present } = picketRoutes;
  const initialParams = { item: lesson, date: activity_date };
  showScreen({ ...opened("elsewhere"), class_student_present: { ...class_student_present, initialParams } }, SLAMET);
  act(() => navigate("class_student_present" as RouteName));
  await marks("Hafidz Hakim", "Hadir", "Sakit");
  const deliver = holdBack((method) => method === "POST");
  await press("Simpan");
  await waitFor(() => expect(statuses()).toEqual(["sick"]));
  await marks("Zahra Saputra", "Hadir", "Bolos");
  await deliver();
  await screen.findByText("Absensi berhasil disimpan.");
  await screen.findByLabelText("Status Zahra Saputra: Bolos");
  await press("Simpan");
  await screen.findByText(/^elsewhere/);
  expect(statuses().sort()).toEqual(["absent", "sick"]);
});

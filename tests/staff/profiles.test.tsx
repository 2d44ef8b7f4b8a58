import { act, renderHook, screen, waitFor } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { goBack } from "../../src/core/navigation";
import { queryClient } from "../../src/core/queries";
import { dutyRoutes } from "../../src/features/duty/routes";
import { useReport } from "../../src/features/staff/checkin/useReport";
import type { Way } from "../../src/features/staff/checkin/ways";
import { checkinOf } from "../../src/features/staff/roleTable";
import { staffRoutes } from "../../src/features/staff/routes";
import { formatDateTime } from "../../src/helpers/dates";
import { comeBackAt, itIs } from "../clock";
import { opened, press, showScreen } from "../showScreen";

const ahmad = "0812 0000 0202"; // ustadz, teacher at two schools, and in the office
const rizky = "0812 0000 0204"; // tutor
const ratna = "0812 0000 0207"; // paramedic and counsellor
const slamet = "0812 0000 0208"; // security and picket officer
const joko = "0812 0000 0209"; // driver, catering and laundry

const smp = { school_id: 2, school_name: "SMP Baitul Vanora", school_level: "smp" };
const sma = { school_id: 3, school_name: "SMA Baitul Vanora", school_level: "sma" };
const houses = [
  { dormitory_id: 1, dormitory_name: "Asrama Al-Farabi" },
  { dormitory_id: 2, dormitory_name: "Asrama Ibnu Sina" },
];

const routes = { ...staffRoutes, ...dutyRoutes };
type Role = Extract<keyof typeof routes, `${string}_profile`>;
type Case = [route: Role, phone: string, label: string, tiles: string, checkin?: object, leave?: object];

const cases: Case[] = [
  [
    "teacher_profile",
    ahmad,
    "Guru Sekolah",
    "Mengajar, Nilai, Prestasi, Presensi, Perizinan, Perwalian",
    { id: 200, type: "teacher" },
    { role: "teacher", role_id: 200, schools: [smp, sma] },
  ],
  [
    "ustadz_profile",
    ahmad,
    "Ustadz",
    "Mengaji, Prestasi, Presensi, Perizinan",
    { id: 202, type: "ustadz" },
    { role: "ustadz", role_id: 202 },
  ],
  [
    "counsellor_profile",
    ratna,
    "Konselor",
    "Konseling",
    { id: 703, type: "counsellor" },
    { role: "counsellor", role_id: 703, schools: [smp, sma] },
  ],
  ["paramedic_profile", ratna, "Paramedis", "Kesehatan", { type: "paramedic" }, { role: "paramedic" }],
  [
    "picket_profile",
    slamet,
    "Petugas Piket",
    "Pengecekan Kelas, Pengecekan Program, Pengecekan Kegiatan",
    { type: "picket" },
    {
      role: "picket",
      schools: [
        { ...smp, role: { sekolah: 1, program: 1 } },
        { ...sma, role: { sekolah: 1, program: 0 } },
      ],
    },
  ],
  [
    "tutor_profile",
    rizky,
    "Tutor",
    "Mengajar, Nilai, Presensi, Materi Kompetensi",
    { id: 406, type: "tutor" },
    { role: "tutor", role_id: 406, schools: [smp] },
  ],
  ["employee_profile", ahmad, "Tata Usaha", "", { type: "Tata Usaha" }, { role: "Tata Usaha" }],
  ["hostel_profile", ahmad, "Ahmad Fauzan", "", { type: "Tata Usaha" }, { role: "Tata Usaha" }],
  [
    "security_profile",
    slamet,
    "Keamanan",
    "Perizinan, Pelanggaran, Buku Tamu, Patroli",
    { type: "security" },
    { role: "security", schools: [sma], dormitories: houses },
  ],
  ["driver_profile", joko, "Sopir", "Penjemputan, Pengantaran", { type: "Sopir" }, { role: "Sopir" }],
  ["catering_profile", joko, "Petugas Katering", "Katering", undefined, undefined],
  ["laundry_profile", joko, "Petugas Laundry", "Cucian", { type: "Sopir" }, { role: "Sopir" }],
];

test.each(cases)("%s", async (route, phone, label, tiles, checkin, leave) => {
  showScreen({ [route]: routes[route], ...opened("academics") }, phone);
  await screen.findByText(label);
  for (const tile of tiles.split(", ").filter(Boolean)) expect(screen.getByText(tile)).toBeOnTheScreen();
  if (!checkin) return expect(screen.queryByText("Checkin")).not.toBeOnTheScreen();
  await press("Checkin");
  await screen.findByText(`academics ${JSON.stringify({ screen: "general_checkin", params: checkin })}`);
  act(goBack);
  await press("Izin");
  await screen.findByText(`academics ${JSON.stringify({ screen: "employee-leave", params: leave })}`);
});

const beginDay = () =>
  db.workdays.unshift({
    id: 1,
    user: 2,
    type: "teacher",
    start: formatDateTime(new Date(), "YYYY-MM-DD HH:mm:ss"),
    end_status: "starting",
    selfie: "",
  });

test("a teacher can ask for leave only once their schools have loaded", async () => {
  next("GET", "academic/teacher", "break");
  showScreen({ teacher_profile: staffRoutes.teacher_profile, ...opened("academics") }, ahmad);
  await screen.findByText("Coba Lagi");
  next("GET", "academic/teacher", "break");
  await press("Izin");
  await screen.findByText(/^Sistem sedang dalam gangguan/);
  next("GET", "academic/teacher", "refuse", "Layanan sedang sibuk.");
  await press("Izin");
  await screen.findByText("Layanan sedang sibuk.");
  await press("Izin");
  await screen.findByText(/"employee-leave".*SMA Baitul Vanora/);
});

test.each([[[]], [{}], [null]])("the reply %j means that the user hasn't checked in", (reply) => {
  expect(checkinOf("picket", {}, reply as never).attendance).toBeUndefined();
});

test.each([
  ["has no new one", undefined, "Anda Belum Melakukan Checkin"],
  ["refuses", "refuse", "Anda Belum Melakukan Checkin"],
  ["can't be reached", "break", "Coba Lagi"],
] as const)("after a night, the open profile drops yesterday's check-in if the service %s", async (_, fault, says) => {
  itIs("2026-12-22T19:00");
  beginDay();
  showScreen({ teacher_profile: staffRoutes.teacher_profile }, ahmad);
  await screen.findByText("Berhasil melakukan checkin");
  db.workdays = [];
  // The profile loads several times: for the user who comes back, and for the new day.
  for (let load = 0; fault && load < 5; load++) next("GET", "attendance/single", fault);
  comeBackAt("2026-12-23T05:00");
  await screen.findByText(says);
  expect(screen.queryByText("Berhasil melakukan checkin")).not.toBeOnTheScreen();
});

test("a teacher whose check-in didn't load isn't asked to check in again", async () => {
  beginDay();
  next("GET", "attendance/single", "break");
  showScreen({ teacher_profile: staffRoutes.teacher_profile, ...opened("academics") }, ahmad);
  await screen.findByText("Guru Sekolah");
  await press("Checkin");
  await screen.findByText(/^academics .*general_checkin.*"attendance":{"id":1,/);
});

test("a check-in that didn't load isn't reported as missing", async () => {
  beginDay();
  next("GET", "attendance/single", "break");
  showScreen({ teacher_profile: staffRoutes.teacher_profile }, ahmad);
  await screen.findByText("Coba Lagi");
  expect(screen.queryByText("Anda Belum Melakukan Checkin")).toBeNull();
  await press("Coba Lagi");
  await screen.findByText("Berhasil melakukan checkin");
});

test("a teacher who checks in again after doing so on another phone is refused, and can check out", async () => {
  const { result } = renderHook(() => useReport({ type: "teacher", who: { teacher_id: 200 } } as Way));
  showScreen({ teacher_profile: staffRoutes.teacher_profile }, ahmad);
  await screen.findByText("Anda Belum Melakukan Checkin");
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  beginDay();
  await act(() => result.current.checkIn({ place_id: 1 }, ""));
  await screen.findByText("Checkout");
});

test("if the service is too busy to tell about today's check-in, the user can try again", async () => {
  const { fetch } = global;
  jest
    .spyOn(global, "fetch")
    .mockImplementation(async (url, init) =>
      String(url).includes("attendance/single")
        ? Response.json({ status: "error", error_message: "Coba beberapa saat lagi." }, { status: 429 })
        : fetch(url, init),
    );
  beginDay();
  showScreen({ teacher_profile: staffRoutes.teacher_profile }, ahmad);
  await screen.findByText("Coba Lagi");
  jest.restoreAllMocks();
});

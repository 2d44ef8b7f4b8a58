import { act, fireEvent, screen } from "@testing-library/react-native";
import { calendar, candidates } from "../backend/data/admission";
import { meetings, timetable } from "../backend/data/lessons";
import type { Route } from "../src/components/page/routes";
import { goBack, navigate, type RouteName } from "../src/core/navigation";
import { admissionRoutes } from "../src/features/admission/routes";
import { attendanceRoutes } from "../src/features/attendance/routes";
import { campusRoutes } from "../src/features/campus/routes";
import { cooperativeRoutes } from "../src/features/cooperative/routes";
import { dutyRoutes } from "../src/features/duty/routes";
import { homeroomRoutes, lessonRoutes } from "../src/features/evaluation/routes";
import { picketRoutes } from "../src/features/picket/routes";
import { staffRoutes } from "../src/features/staff/routes";
import { kycRoutes } from "../src/features/verification/routes";
import { donationRoutes } from "../src/features/ziswaf/routes";
import { abdullah, ahmad, hafidz, homeroomOf, lessonOf, openForm, scoringOf } from "./evaluation/openForm";
import { opened, press, showScreen } from "./showScreen";

jest.mock("../src/components/capture/pickAndUpload", () => ({ onSelectImage: async () => "/assets/pakaian.png" }));

const [siti, hadi, slamet, joko, bayu] = ["01", "05", "08", "09", "11"].map((end) => `0812 0000 02${end}`);
const { item: schedule, ...lesson } = lessonOf(abdullah);
const day = "2026-12-23";

interface Case {
  what: string;
  route: Route;
  params?: object;
  phone?: string;
  /** What is pressed, one after the other. */
  chooses: (string | RegExp)[];
}

const laundry = {
  route: dutyRoutes.laundry,
  params: { cloth: { id: 630, code: "PAKAIAN-63-1", student_id: hafidz }, status: "dried" },
  phone: joko,
};

const cases: Case[] = [
  {
    what: "an activity's school",
    route: attendanceRoutes.event_form,
    chooses: ["Klik untuk memilih sekolah", "SMA Baitul Vanora"],
  },
  { what: "whom an activity is for", route: attendanceRoutes.event_form, chooses: ["Kegiatan"] },
  { what: "an activity's time", route: attendanceRoutes.event_form, chooses: [/^Waktu Mulai, /, "Pilih"] },
  { what: "how a lecture is held", route: campusRoutes.Dosen_Add_Class, phone: hadi, chooses: ["Offline"] },
  {
    what: "a lecturer's status",
    route: campusRoutes.Dosen_Register,
    phone: siti,
    chooses: ["Pilih Status Dosen", "Dosen Luar Biasa"],
  },
  {
    what: "where leave is asked for",
    route: staffRoutes["employee-leave-form"],
    params: { role: "teacher", role_id: 200, schools: [{ school_id: 3, school_name: "SMA Baitul Vanora" }] },
    chooses: ["Klik untuk memilih sekolah", "SMA Baitul Vanora", "Simpan"],
  },
  {
    what: "an evaluation's kind",
    route: homeroomRoutes["create-evaluation"],
    params: homeroomOf(hafidz),
    chooses: ["Akhir Semester"],
  },
  {
    what: "how a student took part",
    route: lessonRoutes["form-jurnal-penilaian-harian"],
    params: { schedule, ...lesson },
    chooses: ["Tidak Aktif"],
  },
  {
    what: "a competence",
    route: lessonRoutes.add_student_evaluation,
    params: { ...scoringOf(abdullah), evaluationType: "non_competency" },
    chooses: ["Pilih Kompetensi Dasar", "Bersyukur"],
  },
  {
    what: "how a lesson is held",
    route: picketRoutes.class_checking_detail,
    params: { data: timetable()[0], date: day },
    phone: slamet,
    chooses: ["Offline", "Online"],
  },
  {
    what: "who leads a meeting",
    route: picketRoutes.program_checking_detail,
    params: { data: meetings()[2], date: day },
    phone: slamet,
    chooses: ["Pilih Tutor", "Rizky Maulana"],
  },
  { what: "a garment's next step", ...laundry, chooses: ["Dicuci"] },
  {
    what: "a candidate's dormitory",
    route: admissionRoutes.forms_student,
    params: { registration: calendar() },
    phone: siti,
    chooses: [/^Asrama/, "Asrama Al-Farabi"],
  },
  {
    what: "a point on the map",
    route: kycRoutes.activate,
    params: { lat: -7.05, long: 110.39 },
    phone: bayu,
    chooses: ["Lanjut", "Verifikasi Sekarang"],
  },
];

test.each(cases)("$what that was only chosen isn't lost without a question", async ({ route, params = {}, ...row }) => {
  await openForm(route, params, row.phone ?? ahmad);
  for (const words of row.chooses) await press(words);
  act(goBack);
  await press("Lanjut Mengisi");
  expect(screen.queryByText(/^before/)).toBeNull();
});

test.each<Case>([
  { what: "a photo", ...laundry, chooses: [/^Bukti laundry, /, /^Hapus/] },
  { what: "a choice", route: campusRoutes.Dosen_Add_Class, phone: hadi, chooses: ["Offline", "Online"] },
])("after $what was taken back there is nothing to ask about", async ({ route, params = {}, phone, chooses }) => {
  await openForm(route, params, phone);
  for (const words of chooses) await press(words);
  act(goBack);
  await screen.findByText(/^before/);
});

const husna = candidates().find(({ name }) => name === "Husna Fauzan");
const registration = { nup: husna?.nup, forms_data: { id: husna?.id, nup: husna?.nup, period_id: 1 } };
const father = { value: "ktp_father", label: "KTP Ayah" };

test.each<[label: string, route: Route, params?: object, phone?: string, ...chooses: string[]]>([
  ["Nama Gadis Ibu Kandung", kycRoutes.activate, {}, bayu, "Lanjut", "Verifikasi Sekarang"],
  ["Nama Sekolah", admissionRoutes.forms_school_item, registration],
  ["Nomor Dokumen (Jika ada)", admissionRoutes.forms_document_item, { ...registration, item: father }],
  ["Nama Lengkap Santri", admissionRoutes.forms_student, { registration: calendar() }],
  ["Prestasi", admissionRoutes.forms_special, registration],
  ["Alamat", cooperativeRoutes.register_form],
  ["Nama Anda", campusRoutes.Dosen_Register, {}, siti],
])(
  "after the text in %p was erased again there is nothing to ask about",
  async (label, route, params = {}, ...more) => {
    const [phone, ...chooses] = more;
    await openForm(route, params, phone);
    for (const words of chooses) await press(words);
    const field = await screen.findByLabelText(label);
    const before = field.props.value;
    for (const text of [`${before}a`, before]) fireEvent.changeText(field, text);
    act(goBack);
    await screen.findByText(/^before/);
  },
);

test.each([
  ["Daftar Baru", admissionRoutes.welcome],
  ["Bayar", donationRoutes.donation_nominal],
])("a visitor who has pressed %p and gone back still gets to the sign-in", async (words, route: Route) => {
  showScreen({ ...opened("before", "login"), page: route });
  await screen.findByText("before {}");
  act(() => navigate("page" as RouteName, { id: 2 }));
  await press(words);
  await screen.findByText("Fitur tidak dapat diakses.");
  act(goBack);
  await press("Masuk");
  await screen.findByText("login {}");
});

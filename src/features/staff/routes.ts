import type { Routes } from "../../components/page/routes";
import { BRANCH_STUDENT_TYPE } from "../../settings/app";
import { getProfessionName } from "../roles";
import type { OlderFormName } from "./apply/older/forms";
import type { StaffRoleId } from "./roleTable";

const verification = { title: ({ role = "" }) => `Verifikasi ${getProfessionName(role) ?? ""}` };

const checkin = { title: ({ attendance }: { attendance?: unknown }) => (attendance ? "Checkout" : "Checkin") };
const oldCheckin = { load: () => import("./checkin/OldCheckin"), ...checkin };
const checkinHistory = { load: () => import("./history/History"), title: "Riwayat Absensi" };
const assignmentHistory = { load: () => import("./history/History"), title: "Mutasi Anda" };
const profile = (role: StaffRoleId) => ({
  load: () => import("./screens/RoleProfile"),
  header: false,
  initialParams: { role },
});
const older = (role: OlderFormName) => ({
  load: () => import("./screens/OlderApplication"),
  initialParams: { role },
});

/** A librarian's profile and application, which belong to the library's screens. */
export const librarianRoutes = {
  profile: profile("librarian"),
  librarian_welcome: { ...older("librarian"), title: "Verifikasi Pustakawan" },
} satisfies Routes;

/**
 * Every screen of the staff. Those of other features stand here by name alone, so that all can open them; src/app/stacks.ts
 * lays the features' own rows over them.
 */
export const staffRoutes = {
  "role-verification": { load: () => import("./screens/RoleVerification"), ...verification },
  "hostel-verification": { load: () => import("./screens/HostelVerification"), ...verification },
  nilai_akademik: { title: "Nilai" },
  add_nilai_akademik: { title: "Nilai" },
  konseling_akademik: { title: "Konseling" },
  add_konseling_akademik: { title: "Konseling" },
  perizinan_akademik: { title: "Perizinan" },
  add_perizinan_akademik: { title: "Perizinan" },
  mahasiswa_register: { title: "Kampus" },
  Dosen_Class_List: { title: "Daftar Presensi" },
  Dosen_Add_Class: { title: "Tambah Presensi" },
  PresensiDosen: { title: "Presensi Dosen" },
  Dosen_Register: { title: "Registrasi Dosen" },
  StudentAttendance: { title: "Daftar Mahasiswa" },
  keamanan: { title: "Pelanggaran" },
  add_pelanggaran: { title: "Pelanggaran" },
  "guest-book": { title: "Buku Tamu" },
  "add-guest-book": { title: "Catat Tamu" },
  "security-patrol": { title: "Patroli & Keamanan" },
  "add-security-patrol": { title: "Catat Patroli & Keamanan" },
  kesehatan: { title: "Kesehatan" },
  add_kesehatan: { title: "Kesehatan" },
  teacher_regis: { ...older("teacher"), title: "Verifikasi Guru" },
  ustadz_regis: { ...older("ustadz"), title: "Verifikasi Ustadz" },
  konselor_regis: { ...older("counsellor"), title: "Verifikasi Konselor" },
  paramedis_regis: { ...older("paramedic"), title: "Verifikasi Paramedis" },
  teacher_profile: profile("teacher"),
  teacher_checkin: oldCheckin,
  teacher_checkin_history: checkinHistory,
  teacher_mutation_history: assignmentHistory,
  ustadz_profile: profile("ustadz"),
  counsellor_profile: profile("counsellor"),
  counselling_history: { title: "Riwayat Konseling" },
  counselling_form: { title: "Buat Konseling" },
  paramedic_profile: profile("paramedic"),
  checkup_history: { title: "Riwayat Checkup" },
  checkup_form: { title: "Buat Checkup" },
  scan_kartu: { load: () => import("../../components/capture/ScanKartu"), title: "Scan Kartu Santri" },
  picket_regis: { ...older("picket"), title: "Verifikasi Petugas Piket" },
  picket_profile: profile("picket"),
  select_school: { title: "Pilih Sekolah" },
  class_checking: { title: "Kelas" },
  class_checking_detail: { title: "Detail Kelas" },
  class_student_present: { title: "Presensi Kelas" },
  class_picket_history: { title: "Riwayat Pengecekan Kelas" },
  program_checking: { title: "Program" },
  program_checking_detail: { title: "Detail Program" },
  program_picket_history: { title: "Riwayat Pengecekan Program" },
  event_checking: { title: "Kegiatan" },
  tutor_regis: { ...older("tutor"), title: "Verifikasi Tutor" },
  tutor_profile: profile("tutor"),
  tutor_checkin: oldCheckin,
  tutor_checkin_history: checkinHistory,
  tutor_mutation_history: assignmentHistory,
  tutor_class_list: { title: "Program Anda" },
  tutor_class_materials: { title: "Daftar Kompetensi Program" },
  perwalian: { title: "Perwalian" },
  employee_regis: { load: () => import("./screens/EmployeeRegis"), title: "Verifikasi Karyawan" },
  employee_checkin: oldCheckin,
  employee_checkin_history: checkinHistory,
  employee_profile: profile("employee"),
  driver_profile: { title: "Sopir" },
  shuttle_history: { title: "Riwayat Antar Jemput" },
  delivery: { title: ({ type }) => `Absen ${type === "delivery" ? "Pengantaran" : "Penjemputan"}` },
  catering_profile: profile("catering"),
  catering: { title: "Katering" },
  catering_history: { title: "Riwayat Katering" },
  laundry_profile: profile("laundry"),
  laundry: { title: "Cucian" },
  laundry_history: { title: "Riwayat Cucian" },
  select_student_laundry: { title: "Pilih Santri" },
  select_dress_laundry: { title: `Pakaian ${BRANCH_STUDENT_TYPE}` },
  hostel_role_regis: { load: () => import("./screens/HostelRoleRegis"), title: "Pilih Tugas Anda" },
  hostel_regis: { load: () => import("./screens/HostelRegis"), title: "Pilih Asrama Anda" },
  hostel_profile: profile("hostel"),
  hostel_checkin: oldCheckin,
  hostel_checkin_history: checkinHistory,
  ustadz_checkin: oldCheckin,
  general_checkin: { load: () => import("./checkin/GeneralCheckin"), ...checkin },
  general_checkin_history: checkinHistory,
  security_profile: profile("security"),
  keamanan_regis: { ...older("security"), title: "Verifikasi Keamanan" },
  permit_screen: { title: "Permintaan Izin" },
  select_profession: { load: () => import("./screens/SelectProfessionScreen"), title: "" },
  "employee-leave": { load: () => import("./leave/LeaveList"), title: "Perizinan Anda" },
  "employee-leave-form": { load: () => import("./leave/LeaveForm"), anew: true, title: "Buat Perizinan" },
} satisfies Routes;

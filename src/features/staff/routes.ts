import type { Routes } from "../../components/page/routes";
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
  title: getProfessionName(role) ?? "Profil",
  initialParams: { role },
});
const older = (role: OlderFormName) => ({
  load: () => import("./screens/OlderApplication"),
  initialParams: { role },
});

/** A librarian's profile and application, which stand among the library's screens. */
export const librarianRoutes = {
  profile: profile("librarian"),
  librarian_welcome: { ...older("librarian"), title: "Verifikasi Pustakawan" },
} satisfies Routes;

/** The staff's screens. src/app/stacks.ts adds screens of other features to the same stack. */
export const staffRoutes = {
  "role-verification": { load: () => import("./screens/RoleVerification"), ...verification },
  "hostel-verification": { load: () => import("./screens/HostelVerification"), ...verification },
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
  paramedic_profile: profile("paramedic"),
  scan_kartu: { load: () => import("../../components/capture/ScanKartu"), title: "Scan Kartu Santri" },
  picket_regis: { ...older("picket"), title: "Verifikasi Petugas Piket" },
  picket_profile: profile("picket"),
  tutor_regis: { ...older("tutor"), title: "Verifikasi Tutor" },
  tutor_profile: profile("tutor"),
  tutor_checkin: oldCheckin,
  tutor_checkin_history: checkinHistory,
  tutor_mutation_history: assignmentHistory,
  employee_regis: { load: () => import("./screens/EmployeeRegis"), title: "Verifikasi Karyawan" },
  employee_checkin: oldCheckin,
  employee_checkin_history: checkinHistory,
  employee_profile: profile("employee"),
  catering_profile: profile("catering"),
  laundry_profile: profile("laundry"),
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
  select_profession: { load: () => import("./screens/SelectProfessionScreen"), title: "" },
  "employee-leave": { load: () => import("./leave/LeaveList"), title: "Perizinan Anda" },
  "employee-leave-form": { load: () => import("./leave/LeaveForm"), anew: true, title: "Buat Perizinan" },
} satisfies Routes;

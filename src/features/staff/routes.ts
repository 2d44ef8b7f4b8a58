import type { Routes } from "../../components/page/routes";
import { roles } from "../../core/roles";
import { getProfessionName } from "../roles";

const verification = { title: ({ role = "" }) => `Verifikasi ${getProfessionName(role) ?? ""}` };

/** The staff's screens. */
export const staffRoutes = {
  "role-verification": verification,
  "hostel-verification": verification,
  konseling_akademik: { title: "Konseling" },
  perizinan_akademik: { title: "Perizinan" },
  mahasiswa_register: { title: "Kampus" },
  keamanan: { title: "Pelanggaran" },
  "guest-book": { title: "Buku Tamu" },
  "security-patrol": { title: "Patroli & Keamanan" },
  kesehatan: { title: "Kesehatan" },
  teacher_profile: { title: roles.teacher.name },
  ustadz_profile: { title: roles.ustadz.name },
  counsellor_profile: { title: roles.counsellor.name },
  paramedic_profile: { title: roles.paramedic.name },
  picket_profile: { title: roles.picket.name },
  select_school: { title: "Pilih Sekolah" },
  event_checking: { title: "Kegiatan" },
  tutor_profile: { title: roles.tutor.name },
  tutor_class_list: { title: "Program Anda" },
  perwalian: { title: "Perwalian" },
  employee_regis: { title: "Verifikasi Karyawan" },
  employee_profile: { title: roles.employee.name },
  driver_profile: { title: roles.driver.name },
  delivery: { title: ({ type }) => `Absen ${type === "delivery" ? "Pengantaran" : "Penjemputan"}` },
  catering_profile: { title: roles.catering.name },
  catering: { title: "Katering" },
  laundry_profile: { title: roles.laundry.name },
  select_student_laundry: { title: "Pilih Santri" },
  security_profile: { title: roles.security.name },
  select_profession: { load: () => import("./screens/SelectProfessionScreen"), title: "" },
} satisfies Routes;

import type { Routes } from "../../components/page/routes";

/** The screens of the institution's college, for its lecturers and its students. */
export const campusRoutes = {
  mahasiswa_register: { load: () => import("./screens/CampusHome"), title: "Kampus", header: false },
  Dosen_Class_List: { load: () => import("./screens/LectureList"), title: "Daftar Presensi" },
  Dosen_Add_Class: { load: () => import("./screens/LectureForm"), title: "Tambah Presensi" },
  PresensiDosen: { load: () => import("./screens/LecturerCheckin"), title: "Presensi Dosen" },
  Dosen_Register: { load: () => import("./screens/LecturerApplication"), title: "Registrasi Dosen" },
  StudentAttendance: { load: () => import("./screens/LectureStudents"), title: "Daftar Mahasiswa" },
} satisfies Routes;

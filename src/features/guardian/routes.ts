import type { Routes } from "../../components/page/routes";
import { BRANCH_STUDENT_TYPE } from "../../settings/app";

const records = () => import("./screens/Records");

/** Where a guardian reads what the school writes about a child. These pages share a stack with the pupil's card. */
export const guardianRoutes = {
  santri_presensi: { load: () => import("./screens/AttendanceHistory"), title: "Riwayat Presensi" },
  santri_lainnya: { load: () => import("./screens/OtherRecords"), title: "Lainnya" },
  santri_kesehatan: { load: records, title: "Kesehatan" },
  santri_konseling: { load: records, title: "Konseling" },
  santri_perizinan: { load: records, title: "Perizinan" },
  santri_pelanggaran: { load: records, title: "Pelanggaran" },
  santri_prestasi: { load: records, title: "Prestasi" },
  santri_karakter: { load: records, title: "Pendidikan Karakter" },
  santri_nilai: { load: () => import("./screens/SantriNilai"), title: `Nilai ${BRANCH_STUDENT_TYPE}` },
  santri_nilai_details: { load: () => import("./screens/SantriNilaiDetails"), title: ({ title = "" }) => title },
  santri_mahrom: { load: () => import("./screens/AddMahrom"), title: "Daftar Mahrom" },
  santri_organization: { load: () => import("./screens/SantriOrganization"), title: "Organisasi" },
  santri_organization_details: {
    load: () => import("./screens/SantriOrganizationDetails"),
    title: ({ title }) => title || "Detail Organisasi",
  },
  santri_program: { load: () => import("./screens/SantriProgram"), title: "Program Unggulan" },
  mails: { load: () => import("./screens/Mails"), title: "Daftar Surat" },
  mail_form: { load: () => import("./screens/MailForm"), title: "Buat Surat" },
  mail_details: { load: () => import("./screens/MailDetails"), title: "Detail Surat" },
} satisfies Routes;

import type { Routes } from "../../components/page/routes";
import { PSB_REMARK } from "../../settings/app";

/** The admission of new pupils: from a child's registration to the bills after the school has accepted them. */
export const admissionRoutes = {
  welcome: { load: () => import("./screens/Welcome"), title: PSB_REMARK },
  home: { load: () => import("./screens/HomeScreen"), title: PSB_REMARK },
  student_detail: { load: () => import("./screens/StudentDetail"), title: "Detail Pendaftaran" },
  check: { load: () => import("./screens/Check"), title: "Cek Status Pendaftaran" },
  forms_student: { load: () => import("./screens/Student"), title: "Data Calon Peserta Didik" },
  forms_parent: { load: () => import("./screens/Parent"), title: "Data Orangtua/Wali" },
  forms_document: { load: () => import("./screens/Document"), title: "Dokumen Pelengkap" },
  forms_document_item: { load: () => import("./screens/DocumentForm"), anew: true, title: "Tambah Dokumen" },
  forms_school: { load: () => import("./screens/School"), title: "Data Sekolah Asal" },
  forms_school_item: { load: () => import("./screens/SchoolForm"), anew: true, title: "Tambah Sekolah" },
  forms_special: { load: () => import("./screens/Special"), title: "Data Lainnya" },
  payment_list: { load: () => import("./screens/PaymentList"), title: "Sumber Dana" },
  payment_va: { load: () => import("./screens/PaymentVA"), title: "Pembayaran Virtual Account" },
  payment_saldo: { load: () => import("./screens/PaymentSaldo"), title: "Pembayaran dengan Saldo" },
  bill_list: { load: () => import("./screens/BillList"), title: "Daftar Ulang" },
} satisfies Routes;

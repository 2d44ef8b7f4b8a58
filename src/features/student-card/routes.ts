import type { Routes } from "../../components/page/routes";
import { BRANCH_STUDENT_TYPE } from "../../settings/app";

/** A guardian's screens about one pupil. They are part of the home tab and of the counter's tab ("loket"). */
export const studentRoutes = {
  home: { load: () => import("./screens/StudentCard"), title: `Kartu ${BRANCH_STUDENT_TYPE}` },
  Santri: { load: () => import("./screens/StudentList"), title: BRANCH_STUDENT_TYPE },
  "Tambahkan Santri": { load: () => import("./screens/AddStudent"), title: `Tambahkan ${BRANCH_STUDENT_TYPE}` },
  "Scan Kartu": { load: () => import("../../components/capture/ScanKartu") },
  "Mutasi Santri": { load: () => import("./screens/CardMutations"), title: `Mutasi ${BRANCH_STUDENT_TYPE}` },
  "Isi Kartu Santri": { load: () => import("./screens/TopUp"), title: `Isi Kartu ${BRANCH_STUDENT_TYPE}` },
  "Tarik Saldo Santri": { load: () => import("./screens/Withdraw"), title: `Tarik Saldo ${BRANCH_STUDENT_TYPE}` },
  "Dana Pendidikan": { load: () => import("./bills/TuitionBills"), title: "Tagihan Pendidikan" },
  "Limit Pemakaian": { load: () => import("./screens/UsageLimit") },
  santri_info: { load: () => import("./screens/StudentInfo"), title: `Informasi ${BRANCH_STUDENT_TYPE}` },
  Sukses: {
    load: () => import("../../components/page/SuccessScreen"),
    title: ({ text = "Transaksi berhasil." }) => text,
    header: false,
  },
} satisfies Routes;

import { type Routes, stackOf } from "../../components/page/routes";
import { BRANCH_KOPERASI_TYPE } from "../../settings/app";
import { loanRoutes } from "./loan/routes";

export const cooperativeRoutes = {
  home: { load: () => import("./screens/Home"), title: BRANCH_KOPERASI_TYPE, header: false },
  register: { load: () => import("./screens/Register"), title: BRANCH_KOPERASI_TYPE },
  waiting: { load: () => import("./screens/Waiting"), title: "Menunggu Konfirmasi" },
  register_form: { load: () => import("./screens/RegisterForm"), title: "Daftar Anggota" },
  profile: { load: () => import("./screens/Profile"), title: "Profil Anggota" },
  saving: { load: () => import("./screens/Saving"), title: "Atur Simpanan" },
  saving_list: { load: () => import("./screens/SavingList"), title: "Kantong Simpanan" },
  investment_list: { load: () => import("./screens/InvestmentList"), title: "Investasi Kopontren" },
  investment_details: { load: () => import("./screens/InvestmentDetails"), title: "Info Investasi" },
  saving_form: { load: () => import("./screens/SavingForm"), title: "Buat Simpanan" },
  loan: stackOf(loanRoutes),
} satisfies Routes;

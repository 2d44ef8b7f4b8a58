import type { Routes } from "../../components/page/routes";

/** Above the tabs; `login` also stands in the profile's tab while nobody is signed in. */
export const accountRoutes = {
  register: { load: () => import("./screens/Register"), title: "Daftar Akun", header: false },
  login: { load: () => import("./screens/Login"), title: "Masuk", header: false },
  forgot_password: { load: () => import("./screens/ForgotPassword"), title: "Lupa Password", header: false },
} satisfies Routes;

export type { RegisterSteps } from "./register/steps";

import type { Routes } from "../../components/page/routes";

/** Screens over the tabs. While nobody is signed in, the profile's tab has `login`, too. */
export const accountRoutes = {
  register: { load: () => import("./screens/Register"), title: "Daftar Akun", header: false },
  login: { load: () => import("./screens/Login"), title: "Masuk", header: false },
  forgot_password: { load: () => import("./screens/ForgotPassword"), title: "Lupa Password", header: false },
} satisfies Routes;

export type { RegisterSteps } from "./register/steps";

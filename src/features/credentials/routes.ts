import type { Routes } from "../../components/page/routes";

/** Screens in the profile's stack. */
export const securityRoutes = {
  security: { load: () => import("./screens/Security"), title: "Keamanan Akun" },
  "Ubah PIN": { load: () => import("./screens/ChangePin") },
  "Ubah Password": { load: () => import("./screens/ChangePassword") },
  "Lupa PIN": { load: () => import("./screens/ForgotPIN") },
} satisfies Routes;

/** A screen that lies above the tabs. */
export const pinRoutes = {
  "Buat PIN": { load: () => import("./screens/CreatePINScreen"), title: "Buat PIN Dompa" },
} satisfies Routes;

import type { Routes } from "../../components/page/routes";

export const homeRoutes = {
  homepage: { load: () => import("./screens/HomeScreen"), title: "Beranda", header: false },
} satisfies Routes;

/** What one can be here; a screen of its own above the tabs. */
export const roleRoutes = {
  role: { load: () => import("./screens/RoleScreen"), title: "Anda Bisa Jadi Apa Sih ?", header: false },
} satisfies Routes;

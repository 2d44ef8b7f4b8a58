import type { Routes } from "../../components/page/routes";
import HomeScreen from "./screens/HomeScreen";

export const homeRoutes = {
  // The first screen of most starts comes along with the application itself.
  homepage: { screen: HomeScreen, title: "Beranda", header: false },
} satisfies Routes;

/** What one can be here; a screen of its own above the tabs. */
export const roleRoutes = {
  role: { load: () => import("./screens/RoleScreen"), title: "Anda Bisa Jadi Apa Sih ?", header: false },
} satisfies Routes;

import type { Routes } from "../../components/page/routes";
import HomeScreen from "./screens/HomeScreen";

export const homeRoutes = {
  // Most starts show this screen first, so its code comes with the application and needn't be loaded.
  homepage: { screen: HomeScreen, title: "Beranda", header: false },
} satisfies Routes;

/** The screen that explains the roles of the application's users. It lies over the tabs. */
export const roleRoutes = {
  role: { load: () => import("./screens/RoleScreen"), title: "Anda Bisa Jadi Apa Sih ?", header: false },
} satisfies Routes;

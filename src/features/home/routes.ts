import type { Routes } from "../../components/base/routes";

export const homeRoutes = {
  homepage: { load: () => import("./screens/HomeScreen"), title: "Beranda", header: false },
  event: { title: "Event" },
  event_detail: { title: "Selengkapnya" },
  news_list: { title: "Berita & Artikel" },
  news_detail: { load: () => import("./screens/Article"), title: "Detail" },
} satisfies Routes;

/** What one can be here; a screen of its own above the tabs. */
export const roleRoutes = {
  role: { load: () => import("./screens/RoleScreen"), title: "Anda Bisa Jadi Apa Sih ?", header: false },
} satisfies Routes;

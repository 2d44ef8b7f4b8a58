import type { Routes } from "../../components/base/routes";

export const homeRoutes = {
  homepage: { load: () => import("./screens/HomeScreen"), title: "Beranda", header: false },
  event: { title: "Event" },
  event_detail: { title: "Selengkapnya" },
  news_list: { title: "Berita & Artikel" },
  news_detail: { load: () => import("./screens/Article"), title: "Detail" },
} satisfies Routes;

import type { Routes } from "../../components/page/routes";

export const newsRoutes = {
  news_list: { load: () => import("./screens/NewsArticle"), title: "Berita & Artikel", header: false },
  news_detail: { load: () => import("./screens/Article"), title: "Detail" },
} satisfies Routes;

/** Every stack with a strip of events needs these routes, since a tap on the strip opens them. */
export const eventRoutes = {
  event: {
    load: () => import("./screens/EventScreen"),
    title: ({ type }) => (type === "islami" ? "Tausiah" : "Event"),
  },
  event_detail: { load: () => import("./screens/VideoDetail"), title: "Selengkapnya" },
} satisfies Routes;

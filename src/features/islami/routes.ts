import type { Routes } from "../../components/page/routes";

export const islamiRoutes = {
  islamipage: { title: "Islami" },
  image_detail: { load: () => import("./screens/ImageDetail"), title: "" },
  DetailBuku: { load: () => import("./screens/DetailBuku"), title: "Detail" },
} satisfies Routes;

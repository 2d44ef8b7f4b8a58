import type { Routes } from "../../components/page/routes";
import { lentScreen } from "./lentScreen";

export const islamiRoutes = {
  islamipage: { title: "Islami" },
  image_detail: { screen: lentScreen(() => import("./screens/ImageDetail")), title: "" },
  DetailBuku: { screen: lentScreen(() => import("./screens/DetailBuku")), title: "Detail" },
} satisfies Routes;

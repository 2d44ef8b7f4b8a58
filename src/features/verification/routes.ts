import type { Routes } from "../../components/page/routes";

/** The stack in which the user's identity is verified. */
export const kycRoutes = {
  activate: { load: () => import("./screens/Create"), title: "Verifikasi Diri" },
  map: { load: () => import("../../components/capture/MapScreen"), title: "Pilih Lokasi" },
  success: { load: () => import("./screens/SuccessScreen"), title: "Verifikasi Diri", header: false },
  camera: {
    load: () => import("../../components/capture/Camera"),
    title: "Ambil Foto",
    header: false,
    initialParams: { screen: "activate" },
  },
} satisfies Routes;

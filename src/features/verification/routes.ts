import type { Routes } from "../../components/base/routes";

/** The stack in which the user's identity is verified. */
export const kycRoutes = {
  activate: { load: () => import("./screens/Create"), title: "Verifikasi Diri" },
  map: { load: () => import("../../components/screens/MapScreen"), title: "Pilih Lokasi" },
  success: { load: () => import("./screens/SuccessScreen"), header: false },
  camera: {
    load: () => import("../../components/screens/Camera"),
    header: false,
    initialParams: { screen: "activate" },
  },
} satisfies Routes;

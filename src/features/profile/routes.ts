import type { Routes } from "../../components/page/routes";

export const profileRoutes = {
  profilepage: { load: () => import("./screens/Profile"), title: "Profil", header: false },
  Pemberitahuan: { load: () => import("./screens/Notifications") },
  KegiatanSekolah: { load: () => import("./screens/KegiatanSekolah"), title: "Daftar Kegiatan" },
  DetailKegiatanSekolah: {
    load: () => import("./screens/DetailKegiatanSekolah"),
    anew: true,
    title: "Detail Kegiatan",
  },
} satisfies Routes;

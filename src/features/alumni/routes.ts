import type { Routes } from "../../components/page/routes";
import { SearchButton } from "./SearchButton";

export const alumniRoutes = {
  welcome: { load: () => import("./screens/Welcome"), title: "Alumni" },
  profile: { load: () => import("./screens/ProfileScreen"), title: "Profil Alumni", right: SearchButton },
  home_alumni: { load: () => import("./screens/HomeSosmed"), title: "Alumni", header: false },
  new_post: { load: () => import("./screens/BuatStatus"), title: "Buat Status" },
  register: { load: () => import("./screens/Register"), title: "Daftar Alumni", header: false },
  list: { load: () => import("./screens/Alumni"), title: "Alumni" },
  filter: { load: () => import("./screens/FilterAlumni"), title: "Filter Alumni", header: false },
  map: { load: () => import("../../components/capture/MapScreen"), title: "Pilih Lokasi" },
} satisfies Routes;

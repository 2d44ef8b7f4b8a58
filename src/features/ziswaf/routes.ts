import type { Routes } from "../../components/page/routes";

export const donationRoutes = {
  home: { title: "ZISWAF" },
  wali_asuh: { title: "Donasi Wali Asuh" },
  donation_nominal: { title: "Donasi" },
  donation_detail: { title: "Detail Donasi" },
} satisfies Routes;

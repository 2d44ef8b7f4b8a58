import type { Routes } from "../../components/page/routes";
import { ZakatHistoryButton } from "./history/ZakatHistoryButton";

/**
 * The screens for giving, "ZISWAF": zakat, the alms that are a duty for Muslims, wakaf, which are endowments, and
 * donations. In this stack `home` is its own first screen, and `donation` the list of all campaigns.
 */
export const donationRoutes = {
  home: { load: () => import("./screens/Home"), title: "ZISWAF" },
  zakat: { load: () => import("./screens/Zakat"), title: "Zakat", right: ZakatHistoryButton },
  zakat_history: { load: () => import("./screens/HistoryZakat"), title: "Riwayat Zakat", header: false },
  donation: { load: () => import("./screens/FullList"), title: "Donasi", header: false },
  donation_history: { load: () => import("./screens/History"), title: "Riwayat Donasi", header: false },
  donation_detail: { load: () => import("./screens/DetailDonation"), title: "Detail Donasi" },
  donation_slot: { load: () => import("./screens/PayBySlot"), title: "Donasi", header: false },
  donation_nominal: { load: () => import("./screens/PayByNominal"), title: "Donasi", header: false },
  donatur: { load: () => import("./screens/DonaturList"), title: "Riwayat Donasi", header: false },
  wakaf: { load: () => import("./screens/Wakaf"), title: "Wakaf", header: false },
  wali_asuh: { load: () => import("./screens/WaliAsuh"), title: "Donasi Wali Asuh" },
} satisfies Routes;

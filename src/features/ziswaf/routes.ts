import type { Routes } from "../../components/page/routes";
import { ZakatHistoryButton } from "./history/ZakatHistoryButton";

/**
 * The screens for giving, "ZISWAF": zakat, the alms that are a duty for Muslims, wakaf, which are endowments, and
 * donations. In this stack `home` is its own first screen, and `donation` the list of all campaigns.
 */
export const donationRoutes = {
  home: { load: () => import("./screens/Home"), title: "ZISWAF" },
  zakat: { load: () => import("./screens/Zakat"), title: "Zakat", right: ZakatHistoryButton },
  zakat_history: { load: () => import("./screens/HistoryZakat"), header: false },
  donation: { load: () => import("./screens/FullList"), header: false },
  donation_history: { load: () => import("./screens/History"), header: false },
  donation_detail: { load: () => import("./screens/DetailDonation"), title: "Detail Donasi" },
  donation_slot: { load: () => import("./screens/PayBySlot"), header: false },
  donation_nominal: { load: () => import("./screens/PayByNominal"), header: false },
  donatur: { load: () => import("./screens/DonaturList"), header: false },
  wakaf: { load: () => import("./screens/Wakaf"), header: false },
  wali_asuh: { load: () => import("./screens/WaliAsuh"), title: "Donasi Wali Asuh" },
} satisfies Routes;

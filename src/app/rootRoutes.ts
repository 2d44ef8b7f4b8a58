/** The routes above everything else. Together with stacks.ts the one place that knows every feature. */
import { lazyScreen } from "../components/page/lazyScreen";
import { type Routes, stackOf } from "../components/page/routes";
import { accountRoutes } from "../features/account/routes";
import { pinRoutes } from "../features/credentials/routes";
import { developmentRoutes } from "../features/development/routes";
import { homeRoutes, roleRoutes } from "../features/home/routes";
import { onboardingRoutes } from "../features/onboarding/routes";
import { kycRoutes } from "../features/verification/routes";
import { walletRoutes } from "../features/wallet/routes";
import { academics, alumni, koperasi } from "./stacks";

const mainTab = lazyScreen(() => import("./MainTab"));

export const rootRoutes: Routes = {
  welcome: { ...onboardingRoutes.welcome, when: ({ main }) => main.onboarded },
  main: { screen: mainTab, header: false },
  webview: {
    load: () => import("../components/page/Webview"),
    title: ({ title = "Halaman Web" }) => title,
  },
  success: { load: () => import("../components/page/SuccessAfterPayment"), header: false },
  camera: { load: () => import("../components/capture/Camera"), title: "Ambil Foto", header: false },
  under_construction: { load: () => import("../components/page/UnderConstruction"), title: "Dalam Pengembangan" },
  waiting_release: { load: () => import("../components/page/WaitingRelease"), title: "Segera Hadir" },
  kyc: { screen: stackOf(kycRoutes), header: false },
  pin: walletRoutes.pin,
  ...pinRoutes,
  ...accountRoutes,
  alumni,
  academics,
  achievement: { title: "Prestasi" },
  tahfidz: { title: "Mengaji" },
  attendance: { title: "Presensi" },
  scoring: { title: "Nilai" },
  library: { title: "Perpustakaan" },
  koperasi,
  ...roleRoutes,
  "payment-cart": { title: "Keranjang Pembayaran" },
  payment: { title: "Pembayaran" },
  ...developmentRoutes,
};

/** Fetches the code of what comes after the splash screen while it shows. */
export function preloadFirst(onboarded: boolean): void {
  const first = onboarded ? onboardingRoutes.welcome : homeRoutes.homepage;
  first.load().catch(() => {});
  mainTab.preload();
}

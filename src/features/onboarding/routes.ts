import type { Routes } from "../../components/page/routes";
import { BRANCH_APP_DATA } from "../../core/branchConfig";

export const onboardingRoutes = {
  welcome: { load: () => import("./screens/Onboarding"), title: BRANCH_APP_DATA.app_name, header: false },
} satisfies Routes;

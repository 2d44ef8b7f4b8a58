import { donationRoutes } from "../../src/features/ziswaf/routes";
import { opened, showScreen } from "../showScreen";

export const siti = "0812 0000 0201";

/** Opens one of the stack's screens. */
export function showGiving(route: keyof typeof donationRoutes, phone?: string, initialParams?: object) {
  const { [route]: first, ...others } = donationRoutes;
  showScreen({ [route]: { ...first, initialParams }, ...others, ...opened("main", "success", "login") }, phone);
}

import type { User } from "../../src/core/records";
import { getUserRoles } from "../../src/core/roles";
import { setUserFeatures, setUserProfessions } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { homeRoutes } from "../../src/features/home/routes";
import { newsRoutes } from "../../src/features/reading/routes";
import { getProfessions, getUserFeatures } from "../../src/features/roles";
import { opened, showScreen, signIn } from "../showScreen";

const routes = {
  ...homeRoutes,
  ...newsRoutes,
  ...opened("event", "event_detail", "login", "kyc", "wallet"),
  ...opened("ppdb", "donation", "academics", "attendance", "student"),
};
const names = (rows: { name: string }[]) => rows.map(({ name }) => name);

/** Shows the home screen to a visitor, or to one of the made-up people. */
export function showHome(phone?: string, changes: Partial<User> = {}): void {
  if (phone) {
    const roles = getUserRoles(signIn(phone, changes));
    store.dispatch(setUserProfessions(names(getProfessions(roles))));
    store.dispatch(setUserFeatures(names(getUserFeatures(roles))));
  }
  showScreen(routes);
}

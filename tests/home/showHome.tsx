import { fireEvent, screen } from "@testing-library/react-native";
import { backend } from "../../backend/app";
import { stackOf } from "../../src/components/page/routes";
import { hideFloatingToast } from "../../src/core/messages";
import { queryClient } from "../../src/core/queries";
import type { User } from "../../src/core/records";
import { getUserRoles } from "../../src/core/roles";
import { clearUser, setFitur, setUser, setUserFeatures, setUserProfessions } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { device } from "../../src/device/info";
import { homeRoutes } from "../../src/features/home/routes";
import { newsRoutes } from "../../src/features/reading/routes";
import { getProfessions, getUserFeatures } from "../../src/features/roles";
import { renderScreen } from "../render";

const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);
const others = [
  "event",
  "event_detail",
  "login",
  "kyc",
  "wallet",
  "ppdb",
  "donation",
  "academics",
  "attendance",
  "student",
];
const Home = stackOf({
  ...homeRoutes,
  ...newsRoutes,
  ...Object.fromEntries(others.map((name) => [name, { screen: Opened }])),
});

const names = (rows: { name: string }[]) => rows.map(({ name }) => name);

/** Shows the home screen to a visitor, or to one of the made-up people; other screens only tell how they were opened. */
export function showHome(phone?: string, changes: Partial<User> = {}): void {
  device.platform = "android";
  if (phone) {
    const user = { ...backend.signIn(phone), ...changes };
    const roles = getUserRoles(user);
    store.dispatch(setUser(user));
    store.dispatch(setUserProfessions(names(getProfessions(roles))));
    store.dispatch(setUserFeatures(names(getUserFeatures(roles))));
  }
  renderScreen(<Home />);
}

export function leaveHome(): void {
  hideFloatingToast();
  store.dispatch(setFitur([]));
  store.dispatch(clearUser());
  queryClient.clear();
}

/** Presses what bears these words; of several, the first. */
export async function press(words: string) {
  const [first] = await screen.findAllByText(words);
  if (first) fireEvent.press(first);
}

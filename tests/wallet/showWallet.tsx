import { fireEvent, screen } from "@testing-library/react-native";
import { backend, resetBackend } from "../../backend/app";
import { stackOf } from "../../src/components/page/routes";
import { queryClient } from "../../src/core/queries";
import type { User } from "../../src/core/records";
import { clearUser, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { device } from "../../src/device/info";
import { walletRoutes } from "../../src/features/wallet/routes";
import { renderScreen } from "../render";

const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);
const neighbours = Object.fromEntries(
  ["main", "loket", "student", "donation"].map((name) => [name, { screen: Opened }]),
);

interface Opening {
  params?: object;
  /** Laid over the person's record. */
  changes?: Partial<User>;
  /** Routes that only tell how they were opened, besides those of other features. */
  stubs?: (keyof typeof walletRoutes)[];
}

/** Opens one of the wallet's screens for one of the made-up people. */
export function showWallet(phone: string, route: keyof typeof walletRoutes, opening: Opening = {}): User {
  const { params, changes, stubs = [] } = opening;
  device.platform = "android";
  const user = { ...backend.signIn(phone), ...changes };
  store.dispatch(setUser(user));
  const { [route]: first, ...others } = walletRoutes;
  const stubbed = Object.fromEntries(stubs.map((name) => [name, { screen: Opened }]));
  const Wallet = stackOf({ [route]: { ...first, initialParams: params }, ...others, ...neighbours, ...stubbed });
  renderScreen(<Wallet />);
  return user;
}

export function leaveWallet(): void {
  store.dispatch(clearUser());
  queryClient.clear();
  resetBackend();
}

/** Presses what bears these words; of several, the first. */
export async function press(words: string | RegExp) {
  const [first] = await screen.findAllByText(words);
  if (first) fireEvent.press(first);
}

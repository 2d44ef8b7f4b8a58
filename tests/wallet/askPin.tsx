import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { backend, resetBackend } from "../../backend/app";
import { Button } from "../../src/components/look/Button";
import { stackOf } from "../../src/components/page/routes";
import { closeAlert } from "../../src/core/messages";
import { queryClient } from "../../src/core/queries";
import type { User } from "../../src/core/records";
import type { Call } from "../../src/core/request";
import { clearUser, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { pay, showInputPin } from "../../src/features/wallet";
import { renderScreen } from "../render";

/** Says where the application has led to. */
const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);

/** What the caller of the pad was told. */
export const told = { done: jest.fn(), cancelled: jest.fn(), closed: jest.fn() };

/** A screen with a button that pays by the given request. */
export function openShop(call: (pin: string) => Call) {
  const ask = () =>
    showInputPin((pin, callback) => pay(call(pin), { done: told.done }, callback), {
      onCancel: told.cancelled,
      onClosed: told.closed,
    });
  const Shop = stackOf({
    shop: { screen: () => <Button label="Bayar" onPress={ask} /> },
    main: { screen: Opened },
  });
  renderScreen(<Shop />);
}

/** One of the made-up people, or a visitor, has just pressed that button. */
export function showPayment(phone: string | undefined, call: (pin: string) => Call, changes: Partial<User> = {}) {
  if (phone) store.dispatch(setUser({ ...backend.signIn(phone), ...changes }));
  openShop(call);
  fireEvent.press(screen.getByText("Bayar"));
}

export function leavePayment(): void {
  act(closeAlert);
  store.dispatch(clearUser());
  queryClient.clear();
  resetBackend();
  for (const tell of Object.values(told)) tell.mockClear();
}

/** Taps the PIN in; the last digit as often as a nervous thumb does within one frame. */
export async function enterPin(pin: string, lastTaps = 1) {
  await screen.findByText("Masukkan PIN Anda");
  const last = pin.at(-1) ?? "";
  for (const digit of pin.slice(0, -1)) fireEvent.press(screen.getByText(digit));
  act(() => {
    for (let tap = 0; tap < lastTaps; tap++) fireEvent.press(screen.getByText(last));
  });
}

/** Waits until nothing bears these words. A failed `toBeNull` would print the whole screen each time. */
export const gone = (words: string) =>
  waitFor(() => {
    if (screen.queryByText(words) ?? screen.queryByLabelText(words)) throw new Error(`There still is ${words}`);
  });

import { act, fireEvent, screen } from "@testing-library/react-native";
import { Button } from "../../src/components/look/Button";
import type { User } from "../../src/core/records";
import { type PinCall, pay, showInputPin } from "../../src/features/wallet";
import { opened, showScreen, signIn } from "../showScreen";

/** The callbacks of the screen that asks for the PIN. */
export const told = { done: jest.fn(), shown: jest.fn(), cancelled: jest.fn(), closed: jest.fn() };

/** A screen with a button that pays by the given request. */
export function openShop(call: (pin: string) => PinCall) {
  const ask = () =>
    showInputPin(
      (pin, callback) => pay(call(pin), { name: "Pembayaran donasi", done: told.done, show: told.shown }, callback),
      {
        onCancel: told.cancelled,
        onClosed: told.closed,
      },
    );
  showScreen({ shop: { screen: () => <Button label="Bayar" onPress={ask} /> }, ...opened("main") });
}

/** Signs in one of the made-up people, or nobody, opens that screen and presses its button. */
export function showPayment(phone: string | undefined, call: (pin: string) => PinCall, changes: Partial<User> = {}) {
  if (phone) signIn(phone, changes);
  openShop(call);
  fireEvent.press(screen.getByText("Bayar"));
}

afterEach(() => {
  for (const tell of Object.values(told)) tell.mockClear();
});

/**
 * Taps the PIN in. `lastTaps` taps the last digit several times before the screen is drawn again, as impatient users
 * do.
 */
export async function enterPin(pin: string, lastTaps = 1) {
  await screen.findByText("Masukkan PIN Anda");
  const last = pin.at(-1) ?? "";
  for (const digit of pin.slice(0, -1)) fireEvent.press(screen.getByText(digit));
  act(() => {
    for (let tap = 0; tap < lastTaps; tap++) fireEvent.press(screen.getByText(last));
  });
}

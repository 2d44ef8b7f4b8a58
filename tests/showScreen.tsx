import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Modal } from "react-native";
import { backend, resetBackend } from "../backend/app";
import { type Routes, stackOf } from "../src/components/page/routes";
import { forgetOthersDrafts } from "../src/core/drafts";
import { toasts } from "../src/core/messages";
import type { User } from "../src/core/records";
import { setUser } from "../src/core/slices/main";
import { store } from "../src/core/store";
import { Text } from "../src/core/theme";
import { device } from "../src/device/info";
import { renderScreen } from "./render";

const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);

/** Routes whose screens only show their name and parameters: `student {"screen":"Santri"}`. */
export const opened = (...names: string[]): Routes =>
  Object.fromEntries(names.map((name) => [name, { screen: Opened }]));

/**
 * Signs in one of the people in backend/data/accounts.ts, by phone number. `changes` replace fields of their record.
 */
export function signIn(phone: string, changes: Partial<User> = {}): User {
  const user = { ...backend.signIn(phone), ...changes };
  store.dispatch(setUser(user));
  return user;
}

/**
 * Draws routes as on an Android phone, and opens the first one with its `initialParams`. Without a phone number nobody
 * is signed in. After each test the session and the services' data are reset.
 */
export function showScreen(routes: Routes, phone?: string, changes?: Partial<User>): void {
  device.platform = "android";
  if (phone) signIn(phone, changes);
  const Stack = stackOf(routes);
  renderScreen(<Stack />);
}

/** Whether a press has an effect: not if the element is disabled, under a window, or in a window that is closing. */
function takesPress(element: ReturnType<typeof screen.getByText>): boolean {
  const window = screen.UNSAFE_queryAllByType(Modal).at(-1);
  let inFront = !window;
  for (let node: typeof element | null = element; node; node = node.parent) {
    if (node.props.pointerEvents === "none" || node.props.accessibilityState?.disabled) return false;
    inFront ||= node === window;
  }
  return inFront;
}

/** Presses the first element with this text or label, as soon as a press on it has an effect. */
export async function press(words: string | RegExp) {
  const found = await waitFor(() => {
    const first = [...screen.queryAllByText(words), ...screen.queryAllByLabelText(words)].find(takesPress);
    if (!first) throw new Error(`Nothing that takes a press says ${words}`);
    return first;
  });
  fireEvent.press(found);
}

/** Answers a question that ignores taps at first, by tapping until the question has closed. */
export async function insist(answer: string) {
  await screen.findByText(answer);
  await waitFor(() => {
    const button = screen.queryByText(answer);
    if (!button) return;
    fireEvent.press(button);
    throw new Error(`The question still waits for ${answer}`);
  });
}

/** Types or pastes a text into a field. The text is cut to the field's `maxLength`, as on a phone. */
export async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  fireEvent.changeText(field, text.slice(0, field.props.maxLength));
}

/** Waits until no text or label has these words. `toBeNull` would print the whole screen at each try. */
export const gone = (words: string) =>
  waitFor(() => {
    if (screen.queryByText(words) ?? screen.queryByLabelText(words)) throw new Error(`There still is ${words}`);
  });

afterEach(async () => {
  // Failures are shown half a second late, which may be during the next test.
  toasts.hide();
  store.dispatch({ type: "auth/logout" });
  await forgetOthersDrafts();
  resetBackend();
});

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

/** Routes that only tell how they were opened: `student {"screen":"Santri"}`. */
export const opened = (...names: string[]): Routes =>
  Object.fromEntries(names.map((name) => [name, { screen: Opened }]));

/** One of the made-up people, by phone number, with what the test needs to be otherwise. */
export function signIn(phone: string, changes: Partial<User> = {}): User {
  const user = { ...backend.signIn(phone), ...changes };
  store.dispatch(setUser(user));
  return user;
}

/**
 * Draws these routes on an Android phone, starting with the first, whose `initialParams` are what it is opened with.
 * Without a phone number a visitor looks at them. After the test everything is as it was.
 */
export function showScreen(routes: Routes, phone?: string, changes?: Partial<User>): void {
  device.platform = "android";
  if (phone) signIn(phone, changes);
  const Stack = stackOf(routes);
  renderScreen(<Stack />);
}

/** Whether a press would do anything: not under a window, nor on one that is on its way out, nor on what is disabled. */
function takesPress(element: ReturnType<typeof screen.getByText>): boolean {
  const window = screen.UNSAFE_queryAllByType(Modal).at(-1);
  let inFront = !window;
  for (let node: typeof element | null = element; node; node = node.parent) {
    if (node.props.pointerEvents === "none" || node.props.accessibilityState?.disabled) return false;
    inFront ||= node === window;
  }
  return inFront;
}

/** Presses what bears these words, once that does anything; of several, the first. */
export async function press(words: string | RegExp) {
  const found = await waitFor(() => {
    const first = [...screen.queryAllByText(words), ...screen.queryAllByLabelText(words)].find(takesPress);
    if (!first) throw new Error(`Nothing that takes a press says ${words}`);
    return first;
  });
  fireEvent.press(found);
}

/** Answers a question that takes no tap in a hurry. */
export async function insist(answer: string) {
  await screen.findByText(answer);
  await waitFor(() => {
    const button = screen.queryByText(answer);
    if (!button) return;
    fireEvent.press(button);
    throw new Error(`The question still waits for ${answer}`);
  });
}

/** Types or pastes a text. A phone cuts it to the field's own limit. */
export async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  fireEvent.changeText(field, text.slice(0, field.props.maxLength));
}

/** Waits until nothing bears these words. A failed `toBeNull` would print the whole screen each time. */
export const gone = (words: string) =>
  waitFor(() => {
    if (screen.queryByText(words) ?? screen.queryByLabelText(words)) throw new Error(`There still is ${words}`);
  });

afterEach(async () => {
  // A failure is told half a second later, which would be in the next test.
  toasts.hide();
  store.dispatch({ type: "auth/logout" });
  await forgetOthersDrafts();
  resetBackend();
});

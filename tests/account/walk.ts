import { fireEvent, screen } from "@testing-library/react-native";
import { resetBackend } from "../../backend/app";
import { setProd } from "../../src/core/slices/api";
import { clearUser, setFitur } from "../../src/core/slices/main";
import { store } from "../../src/core/store";

/** The requests to the user service: the last part of each path, and the body. */
export let sent: [string, Record<string, unknown>][];
let heldBack: { path: string; ready: Promise<void> } | undefined;

beforeEach(() => {
  resetBackend();
  store.dispatch(clearUser());
  store.dispatch(setFitur([]));
  store.dispatch(setProd());
  sent = [];
  heldBack = undefined;
  const { fetch } = global;
  jest.spyOn(global, "fetch").mockImplementation(async (address, init) => {
    if (init?.method === "POST") sent.push([String(address).split("/user/user/")[1] ?? "", JSON.parse(`${init.body}`)]);
    const reply = await fetch(address, init);
    if (heldBack && String(address).endsWith(heldBack.path)) await heldBack.ready;
    return reply;
  });
});
afterEach(() => jest.restoreAllMocks());

/** The topmost element with this text or label. */
const top = (label: string) => {
  const found = [...screen.queryAllByText(label), ...screen.queryAllByLabelText(label)].at(-1);
  if (!found) throw new Error(`Nothing says ${label}`);
  return found;
};
export const press = (label: string) => fireEvent.press(top(label));
export const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(label).at(-1) as never, text);

/** Keeps the replies to this path back until the returned function is called. */
export function late(path: string): () => Promise<void> {
  let deliver = () => {};
  const ready = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  heldBack = { path, ready };
  return async () => {
    deliver();
    await new Promise((done) => setTimeout(done, 50));
  };
}

import { fireEvent, screen } from "@testing-library/react-native";
import { resetBackend } from "../../backend/app";
import { setProd } from "../../src/core/slices/api";
import { clearUser, setFitur } from "../../src/core/slices/main";
import { store } from "../../src/core/store";

/** What the user service has been asked for: the last part of the path, and the body. */
export let sent: [string, Record<string, unknown>][];

beforeEach(() => {
  resetBackend();
  store.dispatch(clearUser());
  store.dispatch(setFitur([]));
  store.dispatch(setProd());
  sent = [];
  const { fetch } = global;
  jest.spyOn(global, "fetch").mockImplementation((address, init) => {
    if (init?.method === "POST") sent.push([String(address).split("/user/user/")[1] ?? "", JSON.parse(`${init.body}`)]);
    return fetch(address, init);
  });
});
afterEach(() => jest.restoreAllMocks());

/** The topmost of several. */
const top = (label: string) => {
  const found = [...screen.queryAllByText(label), ...screen.queryAllByLabelText(label)].at(-1);
  if (!found) throw new Error(`Nothing says ${label}`);
  return found;
};
export const press = (label: string) => fireEvent.press(top(label));
export const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(label).at(-1) as never, text);

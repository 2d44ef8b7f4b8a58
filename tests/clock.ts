import { act } from "@testing-library/react-native";
import { AppState } from "react-native";

const timers = ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "setImmediate", "clearImmediate"];
const others = ["nextTick", "queueMicrotask", "performance", "hrtime", "requestAnimationFrame", "cancelAnimationFrame"];

/** Sets the phone's clock to this time, until the test ends. The clock goes on, and timers run as usual. */
export const itIs = (time: string) =>
  jest.useFakeTimers({ now: new Date(time), advanceTimers: true, doNotFake: [...timers, ...others] as never });

const listen = jest.mocked(AppState.addEventListener);

/** The user comes back to the application at this time. */
export function comeBackAt(time: string) {
  itIs(time);
  act(() => {
    for (const [, hear] of listen.mock.calls) hear("active");
  });
}

afterEach(() => {
  jest.useRealTimers();
  listen.mockClear();
});

import { act } from "@testing-library/react-native";
import { AppState } from "react-native";

const timers = ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "setImmediate", "clearImmediate"];
const others = ["nextTick", "queueMicrotask", "performance", "hrtime", "requestAnimationFrame", "cancelAnimationFrame"];

/** Stops the phone's clock at this time, but not the timers. After the test it runs again. */
export const itIs = (time: string) =>
  jest.useFakeTimers({ now: new Date(time), doNotFake: [...timers, ...others] as never });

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

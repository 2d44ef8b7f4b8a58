import { act, renderHook } from "@testing-library/react-native";
import { useTour } from "../../src/components/window/useTour";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const onMove = jest.fn();
const onClose = jest.fn();
const start = (steps: string[], gap?: number) =>
  renderHook((active: boolean) => useTour({ active, steps, delay: 800, gap, onMove, onClose }), {
    initialProps: true,
  });

it("counts only the anchors that are shown, so that it can end", () => {
  const { result } = start(["wallet", "donasi"], 600);
  pass(799);
  expect(result.current.step("wallet").show).toBe(false);
  pass(1);
  expect(result.current.step("wallet")).toMatchObject({ show: true, currentstep: 1, maxstep: 2 });

  act(() => result.current.step("wallet").next());
  expect(result.current.step("wallet").show).toBe(false);
  expect(onMove).toHaveBeenLastCalledWith("wallet", "donasi");
  pass(600);
  const last = result.current.step("donasi");
  expect(last).toMatchObject({ show: true, currentstep: 2, maxstep: 2 });
  act(() => last.close());
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(result.current.step("donasi").show).toBe(false);
});

it("moves at once where no gap is wanted, and not beyond its ends", () => {
  const { result } = start(["home", "islami"]);
  pass(800);
  const press = (button: "next" | "back") => act(() => result.current.step("home")[button]());
  press("back");
  expect(result.current.step("home").show).toBe(true);
  press("next");
  press("next");
  expect(result.current.step("islami").show).toBe(true);
});

it("begins anew when it becomes active again", () => {
  const { result, rerender } = start(["home", "islami"]);
  pass(800);
  act(() => result.current.step("home").next());
  rerender(false);
  expect(result.current.step("islami").show).toBe(false);
  rerender(true);
  pass(800);
  expect(result.current.step("home").show).toBe(true);
});

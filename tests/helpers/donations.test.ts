import { isFeatureHided } from "../../src/core/donations";
import { toasts } from "../../src/core/messages";
import { device } from "../../src/device/info";

test("donations are hidden on iOS only, which is said unless the caller keeps it quiet", () => {
  const show = jest.fn();
  const leave = toasts.register({ show, hide: jest.fn() });
  device.platform = "android";
  expect(isFeatureHided()).toBe(false);
  device.platform = "ios";
  expect(isFeatureHided(false)).toBe(true);
  expect(show).not.toHaveBeenCalled();
  expect(isFeatureHided()).toBe(true);
  expect(show).toHaveBeenCalledWith({
    text: "Fitur ini hanya tersedia untuk Android.",
    colorVariant: "danger",
    position: "top",
  });
  leave();
});

import { sheetHeight } from "../../src/components/window/sheetHeight";

it.each([
  [300, 390, 300],
  ["60%", 1000, 600],
  ["60%", 500, 384], // 60% of 640, an ordinary window's height
  ["60%", 400, 368], // 92% at most, so that the window's upper edge stays free
  ["100%", 400, 400],
] as const)("a sheet of %s is in a window of %d points %d high", (height, window, points) =>
  expect(sheetHeight(height, window)).toBeCloseTo(points),
);

import { settle } from "../../src/features/payment-cart/bubblePlace";

const room = { width: 375, height: 700, top: 24 };

test.each([
  ["in the middle: to the left", { x: 150, y: 300 }, { left: true, x: 8, y: 300 }],
  ["right of it", { x: 151, y: 300 }, { left: false, x: 292, y: 300 }],
  ["over the status bar", { x: 0, y: -50 }, { left: true, x: 8, y: 24 }],
  ["over the tabs", { x: 400, y: 900 }, { left: false, x: 292, y: 655 }],
])("the bubble settles, let go %s", (_, from, to) => expect(settle(from, room)).toEqual(to));

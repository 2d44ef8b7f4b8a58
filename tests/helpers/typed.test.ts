import { typedAmount, typedDecimal } from "../../src/helpers/typed";

test.each([
  // pasted
  ["100.000,00", "100000"],
  ["Rp 1.250.000,-", "1250000"],
  ["100,000.00 ", "100000"],
  ["100000.75", "100000"],
  ["-5000", "5000"],
  // 100.000 with its last digit deleted, with a 5 typed before it, with its end replaced by an 8, and with a comma.
  ["100.00", "10000"],
  ["5100.000", "5100000"],
  ["100.8", "1008"],
  ["100.000,", "100000"],
  ["100.0,00", "100000"],
  ["", ""],
])("the amount %p is %p", (text, digits) => expect(typedAmount(text)).toBe(digits));

test.each([
  ["7,5", "7.5"],
  ["7.", "7."],
  ["", ""],
  [" ", undefined],
  ["-7", undefined],
  ["1e2", undefined],
  ["7,5,5", undefined],
])("the decimal number %p is %p", (text, number) => expect(typedDecimal(text)).toBe(number));

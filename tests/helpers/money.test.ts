import { formatRp, formatThousand, isDecimal, rupiah, toMoney, withDot } from "../../src/helpers/money";

test.each([
  [1500, "Rp1.500"],
  [2000000, "Rp2.000.000"],
  [-150000, "Rp-150.000"],
  [2.5, "Rp3"],
  [-2.5, "Rp-2"],
  ["1500.7", "Rp1.500"],
  ["12.345", "Rp12"],
  ["gratis", "Rp0"],
  [undefined, "Rp0"],
])("formatRp(%p) rounds to %p", (value, text) => {
  expect(formatRp(value)).toBe(text);
  expect(`Rp${formatRp(value, false)}`).toBe(text);
});

test.each([
  [1500.99, "1.500"],
  [-1500.5, "-1.501"],
  [0.99, "0"],
  ["25000", "25.000"],
  ["1.500", "1"],
  ["gratis", "0"],
  ["", "0"],
  [undefined, "0"],
])("toMoney and withDot take %p down to %p", (value, text) => {
  expect(withDot(value)).toBe(text);
  expect(toMoney(value, false)).toBe(text);
  expect(toMoney(value)).toBe(`Rp ${text}`);
});

test.each([
  [998, "Rp998", "Rp998"],
  [12.5, "Rp12.5", "Rp12.5"],
  [-5000, "Rp-5.000", "Rp-5.000"],
  [999, "0,999 Rb", "1 Rb"],
  ["1500", "1,5 Rb", "2 Rb"],
  [999_999, "999,999 Rb", "1000 Rb"],
  [1e6, "1 Jt", "1 Jt"],
  [2.5e9, "2,5 M", "3 M"],
  [1e12 - 1, "1000 M", "1000 M"],
  [1e12, "1T+", "1T+"],
  ["gratis", Number.NaN, Number.NaN],
])("formatThousand shortens %p to %p, or %p without decimals", (value, exact, whole) => {
  expect(formatThousand(value)).toBe(exact);
  expect(formatThousand(value, false)).toBe(whole);
});

test("isDecimal finds a fraction", () => {
  expect([20, 20.05, -0.5, Number.NaN].map(isDecimal)).toEqual([false, true, true, true]);
});

test.each([
  ["25000.00", 25_000],
  ["150000.75", 150_000],
  [4000, 4000],
  ["0", 0],
  ["", 0],
  [undefined, 0],
  [null, 0],
  ["gratis", 0],
])("rupiah(%p) is %p", (value, whole) => expect(rupiah(value)).toBe(whole));

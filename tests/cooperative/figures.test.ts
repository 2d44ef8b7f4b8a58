import { groupNumber, profitShare, shareOf } from "../../src/features/cooperative/figures";
import { dueDates, estimate, tenorRange } from "../../src/features/cooperative/loan/rules";
import { dayOf } from "../../src/helpers/dates";

test.each([
  ["12345", "12345"],
  ["123456", "12.3456"],
  ["1234567", "12.34567"],
  ["12345678", "12.34.5678"],
])("the member number %s reads %s", (digits, shown) => expect(groupNumber(digits)).toBe(shown));

const total = { value: "10000000" };
test.each([
  [undefined, [total], "-"],
  [500_000, undefined, "-"],
  [-1, [total, { value: 2_000_000 }], "Rp 0"],
  [500_000, [total, { value: 2_000_000 }], "Rp 100.000"],
  [500_000, [total, { value: 2_000_000 }, { value: "5" }], "Rp 25.000"],
  [500_000, [total, { value: "" }], "Menunggu Tutup Buku"],
  [500_000, [{ value: 0 }, { value: 2_000_000 }], "Rp 0"],
])("savings of %p with %j give %s", (saved, statistics, text) =>
  expect(profitShare(saved, statistics).text).toBe(text),
);

test.each([
  ["50000", 400_000, "50.000 ( 12.5% )"],
  [50_000, 0, "50.000"],
])("a share of %p in %p reads %s", (share_value, investment_value, text) =>
  expect(shareOf({ share_value, investment_value })).toBe(text),
);

test.each([
  ["2026-03-27", ["2026-03-28", "2026-04-28"]],
  ["2026-03-28", ["2026-04-28", "2026-05-28"]],
  ["2027-01-31", ["2027-02-28", "2027-03-28"]],
  ["2026-12-29", ["2027-01-28", "2027-02-28"]],
])("instalments after %s are due on %j", (day, dates) =>
  expect(dueDates(new Date(`${day}T12:00`), 2).map((date) => dayOf(date))).toEqual(dates),
);

test.each([
  [[1, 2, 3, 4, 5, 6], 4, { minimum: 1, maximum: 6, tenor: 4 }],
  [[1, 2, 3], 5, { minimum: 1, maximum: 3, tenor: 3 }],
  [[3, 6, 12], 1, { minimum: 3, maximum: 3, tenor: 3 }],
  [[1, 3, 6], 2, { minimum: 1, maximum: 3, tenor: 1 }],
  [[12, 24], 5, { minimum: 12, maximum: 2, tenor: 12 }],
  [[3, 6], 4, { minimum: 3, maximum: 2, tenor: 3 }],
  [[], 1, { minimum: 1, maximum: 0, tenor: 0 }],
])("a contract for %j months brings a tenor of %i to %j", (tenures, chosen, range) => {
  const rates = tenures.map((tenure) => ({ id: tenure, tenure }));
  expect(tenorRange({ id: 1, code: "", rates }, chosen)).toEqual(range);
});

test("a loan costs its interest for each month, and its fees once", () => {
  const rate = { id: 1, tenure: 3, margin: "1", admin_fee: "0.5" };
  const cost = estimate(1_200_000, 3, rate, { type: "percentage", value: "1" });
  expect(cost).toMatchObject({ interest: 36_000, admin: 6000, provision: 12_000, total: 1_254_000 });
  expect(cost.instalments).toEqual([430_000, 412_000, 412_000]);
  expect(estimate(1_000_000, 0, undefined, { type: "fixed", value: 15_000 })).toMatchObject({ total: 1_015_000 });
});

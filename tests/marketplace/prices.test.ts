import { orderSums } from "../../src/features/marketplace/order/bought";
import { type Bought, lineSums, priceTag, unitPrice } from "../../src/features/marketplace/prices";
import type { Pricing } from "../../src/features/marketplace/records";
import { toMoney } from "../../src/helpers/money";

const half = { selling_price: 150_000, bottom_price: 300_000, discount_type: "percentage" };

test.each<[note: string, place: "card" | "favourite" | "detail", pricing: Pricing, label?: string, struck?: string]>([
  ["percent", "card", { ...half, discount_amount: 0, discount_amount_online: 50 }, "Diskon 50%", "Rp 300.000"],
  ["percent", "detail", { ...half, discount_amount: 0, discount_amount_online: 50 }, "Diskon 50%", "Rp 300.000"],
  ["no label", "favourite", { ...half, discount_amount: 0, discount_amount_online: 50 }, undefined, "Rp 300.000"],
  [
    "rupiah",
    "card",
    { ...half, discount_type: "fee", discount_amount: 0, discount_amount_online: 2500 },
    "Potongan Rp 2.500",
    "Rp 300.000",
  ],
  ["none", "card", { ...half, discount_amount: 0, discount_amount_online: 0 }],
  ["only the shop's", "card", { ...half, discount_amount: 10, discount_amount_online: 0 }, undefined, "Rp 300.000"],
  ["only the shop's", "detail", { ...half, discount_amount: 10, discount_amount_online: 0 }],
  ["one that isn't told", "favourite", { selling_price: 150_000, discount_amount: 0 }, undefined, "Rp 0"],
  ["zeros as texts", "favourite", { ...half, discount_amount: "0", discount_amount_online: "0" }],
])("the price on sale stands as it is, with its discount: %s, %s", (_, place, pricing, ...[label, struck]) => {
  expect(priceTag(pricing, place)).toEqual({ price: "Rp 150.000", label, struck });
});

const line = (qty: number, price: number, discount_type = "fee", discount_amount = 0): Bought => ({
  qty,
  prices: [{ price, discount_type, discount_amount }],
});

test.each([
  ["fee", line(2, 30_000, "fee", 5_000), "Rp 25.000", "Rp 60.000", "Rp 10.000", "Rp 50.000"],
  ["percent", line(3, 5_980, "percentage", 10), "Rp 5.382", "Rp 17.940", "Rp 1.794", "Rp 16.146"],
  [
    "percent that binary fractions miss",
    line(15, 9_910, "percentage", 12),
    "Rp 8.720",
    "Rp 148.650",
    "Rp 17.838",
    "Rp 130.812",
  ],
  ["half rupiahs that add up", line(2, 5_990, "percentage", 15), "Rp 5.091", "Rp 11.980", "Rp 1.797", "Rp 10.183"],
  ["a part of a percent", line(1, 10_000, "percentage", 12.1), "Rp 8.790", "Rp 10.000", "Rp 1.210", "Rp 8.790"],
  ["any other type", line(1, 1_999, "reguler", 10), "Rp 1.999", "Rp 1.999", "Rp 0", "Rp 1.999"],
])("a line costs its first price less the discount: %s", (_, bought, unit, ...sums) => {
  const { subTotal, discount, total } = lineSums([bought]);
  expect(unitPrice(bought).price).toBe(unit);
  expect([subTotal, discount, total].map((amount) => toMoney(amount))).toEqual(sums);
});

test("an order costs its lines together and the fee of one transaction", () => {
  expect(lineSums([])).toEqual({ subTotal: 0, discount: 0, total: 0 });
  const lines = [line(1, 1_499_000), line(3, 5_980, "percentage", 10)];
  expect(orderSums(lines)).toMatchObject({ subTotal: 1_516_940, discount: 1_794, total: 1_520_146 });
});

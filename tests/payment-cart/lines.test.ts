import { entryBill, getBill, getSubtotal, linesOf } from "../../src/features/payment-cart/lines";
import type { CartBillLine, CartEntry } from "../../src/features/payment-cart/records";

const bill = (id: number, fields: Partial<CartBillLine> = {}): CartBillLine => ({
  id,
  type_name: "Syahriah",
  amount: "100000",
  period_name: "Bulanan",
  period: "3",
  year: 2024,
  student_nis: "20260063",
  school_id: 2,
  ...fields,
});
const entry = (fields: Partial<CartEntry> = {}): CartEntry => ({
  id: 1,
  trx_code: "KRJ1",
  name: "Hafidz",
  student_name: "Hafidz",
  student_nis: "20260063",
  school_id: 2,
  school_name: "SMP",
  amount: "150000",
  bill_descriptions: { tuition: { full: [bill(1)], installment: [bill(2, { amount: "50000" })] } },
  ...fields,
});

test("amounts that come as texts add up, with the fees of the chosen way", () => {
  const fees = { bank_fee: "4000", platform_fee: "2500" };
  expect(entryBill(entry({ ...fees, channel_type: "bank_va" }))).toMatchObject({
    sub_total: 150_000,
    admin_fee: 2500,
    other_fee: [{ title: "Biaya Bank", value: 4000 }],
    total: 156_500,
    items: [{ price: 100_000 }, { price: 50_000 }],
  });
  // Until the way to pay is chosen, there are no fees.
  expect(entryBill(entry(fees))).toMatchObject({ admin_fee: 0, other_fee: undefined, total: 150_000 });
});

test.each([
  ["nothing", {}, [], 0],
  ["pocket money alone", { stipend: { amount: "20000" } }, ["Uang Bekal"], 20_000],
  [
    "a bill without an amount of its own",
    { tuition: { full: [bill(1, { amount: 0, bill_amount: "350000" })] } },
    ["Syahriah"],
    350_000,
  ],
])("an entry with %s", (_, bill_descriptions, names, sum) => {
  const saved = entry({ bill_descriptions });
  expect(linesOf(saved).map(({ name }) => name)).toEqual(names);
  expect(getSubtotal(saved)).toBe(sum);
});

test.each([
  [{}, "full - Maret 2024"],
  [{ period_name: "Semester", period: 2 }, "full - Semester 2 -  2024"],
])("a line of %j names its period: %s", (fields, period) => {
  expect(linesOf(entry({ bill_descriptions: { tuition: { full: [bill(1, fields)] } } }))[0]?.period).toBe(period);
});

test("a saved bill is found by ids of either kind, in its own list", () => {
  // A pupil of another school with the same number.
  const other = entry({ bill_descriptions: { tuition: { installment: [bill(9)] } } });
  const find = (bill_id: number | string, student_nis: string, type: "full" | "installment") =>
    getBill([other, entry()], { bill_id, student_nis, type })?.price;
  expect(find("2", "20260063", "installment")).toBe(50_000);
  expect(find(2, "20260063", "full")).toBeUndefined();
  expect(find(2, "20260128", "installment")).toBeUndefined();
});

import { backend, resetBackend } from "../../backend/app";
import { PIN } from "../../backend/data/accounts";
import { balanceOf, FEES, movementsOf, OUTSIDE } from "../../backend/data/ledger";
import { pay } from "../../backend/pay";
import { db } from "../../backend/state";

beforeEach(resetBackend);

const accountOf = (phone: string) => db.accounts.find((account) => account.phone === phone) ?? fail(phone);
const fail = (phone: string): never => {
  throw new Error(phone);
};
const siti = () => accountOf("6281200000201");
const ahmad = () => accountOf("6281200000202");
const holders = () => [...new Set([OUTSIDE, FEES, ...db.ledger.flatMap(({ from, to }) => [from, to])])];
const sum = () => holders().reduce((total, holder) => total + balanceOf(db.ledger, holder), 0);

test("a payment leaves one account and arrives in others; the balances follow from it", () => {
  const [from, to] = [siti().eva ?? "", ahmad().eva ?? ""];
  const { trx_code } = pay(siti(), PIN, { to, amount: 100_000, fee: 4000, remarks: "Titipan" });
  expect(balanceOf(db.ledger, from)).toBe(2_346_000);
  expect(balanceOf(db.ledger, to)).toBe(850_000);
  expect(sum()).toBe(0);
  expect(backend.signIn("081200000201").eva_balance).toBe(2_346_000);
  const paid = { trx_code, credit: "0.00", debit: "104000.00", ending_balance: "2346000.00" };
  expect(movementsOf(db.ledger, from)[0]).toMatchObject(paid);
  expect(movementsOf(db.ledger, to)[0]).toMatchObject({ credit: "100000.00", debit: "0.00" });
});

test.each([
  ["a wrong PIN", "000000", 1000, "tidak valid"],
  ["more than there is, with the fee", PIN, 2_449_999, "tidak mencukupi"],
  ["nothing", PIN, 0, "harus diisi"],
  ["a negative amount", PIN, -5000, "harus diisi"],
  ["no number", PIN, Number.NaN, "harus diisi"],
])("%s changes nothing", (_, pin, amount, message) => {
  const before = JSON.stringify(db.ledger);
  expect(() => pay(siti(), pin, { to: OUTSIDE, amount, fee: 500, remarks: "" })).toThrow(message);
  expect(JSON.stringify(db.ledger)).toBe(before);
});

test("every account's history adds up to its balance", () => {
  for (const holder of holders()) {
    const movements = movementsOf(db.ledger, holder);
    const total = movements.reduce((left, { credit, debit }) => left + Number(credit) - Number(debit), 0);
    if (holder !== FEES) expect(total).toBe(balanceOf(db.ledger, holder));
  }
});

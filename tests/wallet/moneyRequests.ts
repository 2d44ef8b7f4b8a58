import { pocketAccount, voluntaryAccount } from "../../backend/data/cooperative";
import { cardAccount } from "../../backend/data/ledger";
import { merchants } from "../../backend/data/merchants";
import { inquire } from "../../backend/services/billing";
import { memberWithPocket } from "../../backend/services/cooperative";
import { openLookUp } from "../../backend/services/loket";
import { db } from "../../backend/state";
import { payFromSavings } from "../../src/features/admission/requests";
import { deposit, withdrawal } from "../../src/features/cooperative/requests";
import { companyBill, offerOf, topup } from "../../src/features/loket/sales";
import { payBills, payInstallment } from "../../src/features/student-card/bills/requests";
import { topUp, withdraw } from "../../src/features/student-card/requests";
import type { PinCall } from "../../src/features/wallet";
import { transferQuote } from "../../src/features/wallet/quote";
import type { TransferRecipient } from "../../src/features/wallet/records";
import { transferRequest } from "../../src/features/wallet/transfer/requests";
import { payDonation, payZakat } from "../../src/features/ziswaf/requests";
import type { moneyWays } from "./moneyWays";

interface MoneyRequest {
  /** `moneyWays` has a way to this request under the same name. */
  name: keyof typeof moneyWays;
  call: (pin: string) => PinCall;
  /** How much less the payer's savings have afterwards; below 0 if money comes in. */
  cost: number;
  /** The service doesn't take this payment a second time. */
  once?: boolean;
  /** Names what two payments have in common if they count as the same payment. */
  sameBy: string;
  /**
   * The same payment, sent again after its price, fee, code or note has changed. Missing if none of these can change.
   */
  changed?: (pin: string) => PinCall;
  /** Another payment that pays one of the same bills. It counts as the same, too. */
  overlapping?: (pin: string) => PinCall;
  /** Payments that don't count as the same: one for somebody else, and one of another amount, if the payer types it. */
  others: ((pin: string) => PinCall)[];
}

type Recipient = [number: string, recipient: TransferRecipient];

const transfer = (
  name: MoneyRequest["name"],
  sameBy: string,
  [type, value]: string[],
  first: Recipient,
  second: Recipient,
): MoneyRequest => {
  const dest = { id: 1, name, type: type ?? "", value };
  const quote = transferQuote(dest, "100000");
  const to =
    ([number, recipient]: Recipient, changes = {}) =>
    (pin: string) =>
      transferRequest({ dest, number, recipient, note: "", quote, app_id: "", ...changes }, pin);
  const dearer = { ...quote, amountToSend: quote.amountToSend + 500 };
  return {
    name,
    sameBy: `${sameBy} and typed amount`,
    cost: quote.total,
    call: to(first),
    changed: to(first, { note: "Kedua", quote: dearer, holder: "Siti Rahmawati" }),
    others: [to(second), to(first, { quote: transferQuote(dest, "150000") })],
  };
};

const cardOf = (student: number) => ({ account_institution: "101", account_no: cardAccount(student) });

/**
 * The first two bills of a pupil, which are small. Each call looks the bills up anew, and so gets another `trx_code`.
 */
const bills = (student: number) => ({
  trx_code: inquire({ user: 1, student }),
  payment_account: "1010000001",
  bill_items: [student * 10 + 1, student * 10 + 2],
  base_fee: 30_000,
  platform_fee: 1500,
  total_fee: 31_500,
});

const part = (student: number) => (pin: string) => {
  const bill = student * 10 + 3;
  return payInstallment(bill, inquire({ user: 1, student, bill }), 25_000, pin);
};

const ovo = (number: string, selling_price: number) => {
  const product = { price_id: `OVO-${selling_price}`, product_code: "OVO50", product_name: "50.000", selling_price };
  return offerOf(topup, { number, product }).pay;
};

/** The service has the same bill for each customer number: only the number tells two bills apart. */
const water = (number: string, selling_price: number) => (pin: string) => {
  const product = { product_code: "PDAM1", product_name: "PDAM Kota Semarang" };
  const trx_code = openLookUp({ destination_no: number, selling_price });
  return offerOf(companyBill("PDAM", "pdam"), { number, product }, { trx_code, selling_price }).pay(pin);
};

/** Lets Siti follow a child who wants to enter the school, and gives the child's number. */
function candidate(called: string): string {
  const child = db.candidates.find(({ name }) => name === called);
  child?.users.push(1);
  return child?.nup ?? "";
}

const pocket = (saving_name = "Umroh") =>
  ({ member_id: memberWithPocket(), saving_type: "saving_from_user", saving_name }) as const;

/** Makes a second pocket for the member, and moves the money of their voluntary savings into it. */
function otherPocket() {
  const { member_id: member, ...rest } = pocket("Pensiun");
  if (!db.coopPockets.some(({ name }) => name === rest.saving_name)) {
    db.coopPockets.push({ code: "K2", member, name: rest.saving_name, description: "" });
    for (const entry of db.ledger) if (entry.to === voluntaryAccount(member)) entry.to = pocketAccount("K2");
  }
  return { member_id: member, ...rest };
}

const zakat = (oid: number, zakat_type: string, amount: number) => (pin: string) =>
  payZakat({ oid, zakat_type, amount }, pin);

const gift = (donation_id: number, amount: number, anonymous: boolean) => (pin: string) =>
  payDonation({ donation_id, amount, anonymous, name: "Siti" }, pin);

/** Every request that moves a user's money. */
export const moneyRequests: MoneyRequest[] = [
  transfer(
    "a transfer to a user",
    "account",
    ["eva", "zamrudin"],
    ["1010000002", { user_id: 2 }],
    ["1010000003", { user_id: 3 }],
  ),
  transfer(
    "a transfer to a shop",
    "shop",
    ["mpos", "zamrudin_pos"],
    ["", merchants[0] ?? {}],
    ["", merchants[1] ?? {}],
  ),
  transfer("a transfer to a pupil's card", "card", ["dompa", "dompa"], ["", cardOf(90)], ["", cardOf(75)]),
  transfer(
    "a transfer to a bank",
    "account",
    ["banks", "bca"],
    ["", { bank_account_number: "1234567890", bank_account_holder_name: "Yusuf Kurniawan" }],
    ["", { bank_account_number: "1234567894", bank_account_holder_name: "Yusuf Kurniawan" }],
  ),
  {
    name: "a top-up of a pupil's card",
    sameBy: "card and amount",
    cost: 25_000,
    call: (pin) => topUp(cardOf(63), 25_000, pin),
    others: [(pin) => topUp(cardOf(128), 25_000, pin), (pin) => topUp(cardOf(63), 30_000, pin)],
  },
  {
    name: "a withdrawal from a pupil's card",
    sameBy: "card and amount",
    cost: -7500,
    call: (pin) => withdraw(cardOf(63), 10_000, pin),
    others: [(pin) => withdraw(cardOf(128), 10_000, pin), (pin) => withdraw(cardOf(63), 15_000, pin)],
  },
  {
    name: "a payment of tuition",
    sameBy: "bills, in any order, also if their ids come as texts",
    cost: 31_500,
    once: true,
    call: (pin) => payBills(bills(63), pin),
    overlapping: (pin) => payBills({ ...bills(63), bill_items: [632], base_fee: 5000, total_fee: 6500 }, pin),
    changed: (pin) =>
      payBills(
        { ...bills(63), bill_items: ["632", "631"], base_fee: 32_000, platform_fee: 2000, total_fee: 34_000 },
        pin,
      ),
    others: [(pin) => payBills(bills(128), pin)],
  },
  {
    name: "a payment of an installment",
    sameBy: "bill and typed amount",
    cost: 27_500,
    once: true,
    call: part(63),
    changed: part(63),
    others: [part(128)],
  },
  {
    name: "a top-up of an e-wallet",
    sameBy: "number and product",
    cost: 51_000,
    call: ovo("081234567890", 51_000),
    // This is the same phone number, with the country's code 62 in place of the 0.
    changed: ovo("6281234567890", 51_100),
    others: [ovo("081234567891", 51_000)],
  },
  {
    name: "a payment of a water bill",
    sameBy: "number and company",
    cost: 107_000,
    once: true,
    call: water("110022", 107_000),
    changed: water("110022", 107_500),
    others: [water("220022", 107_000)],
  },
  {
    name: "a payment of a place at a school",
    sameBy: "child and bills",
    cost: 800_000,
    once: true,
    call: (pin) => payFromSavings(candidate("Husna Fauzan"), [501], pin),
    overlapping: (pin) => payFromSavings(candidate("Husna Fauzan"), [502, 501], pin),
    others: [(pin) => payFromSavings(candidate("Hasan Fauzan"), [501], pin)],
  },
  {
    name: "a payment of zakat",
    sameBy: "amil, kind and amount",
    cost: 125_000,
    call: zakat(1, "penghasilan", 125_000),
    others: [zakat(2, "penghasilan", 125_000), zakat(1, "harta", 125_000), zakat(1, "penghasilan", 130_000)],
  },
  {
    name: "a gift of slots",
    sameBy: "campaign and amount",
    cost: 50_000,
    call: gift(2, 50_000, true),
    changed: gift(2, 50_000, false),
    others: [gift(3, 50_000, true), gift(2, 100_000, true)],
  },
  {
    name: "a gift of any amount",
    sameBy: "campaign and amount",
    cost: 250_000,
    call: gift(3, 250_000, false),
    changed: gift(3, 250_000, true),
    others: [gift(1, 250_000, false), gift(3, 200_000, false)],
  },
  {
    name: "a deposit into a pocket of the cooperative",
    sameBy: "pocket and amount",
    cost: 50_000,
    call: (pin) => deposit({ ...pocket(), saving_value: 50_000 }, pin),
    changed: (pin) => deposit({ ...pocket(), saving_name_code: "K1", saving_value: 50_000 }, pin),
    others: [
      (pin) => deposit({ ...otherPocket(), saving_value: 50_000 }, pin),
      (pin) => deposit({ ...pocket(), saving_value: 60_000 }, pin),
    ],
  },
  {
    name: "a withdrawal from a pocket of the cooperative",
    sameBy: "pocket and amount",
    cost: -10_000,
    call: (pin) => withdrawal({ ...pocket(), withdrawal_value: 10_000, close: 0 }, pin),
    changed: (pin) => withdrawal({ ...pocket(), saving_name_code: "K1", withdrawal_value: 10_000, close: 0 }, pin),
    others: [
      (pin) => withdrawal({ ...otherPocket(), withdrawal_value: 10_000, close: 0 }, pin),
      (pin) => withdrawal({ ...pocket(), withdrawal_value: 15_000, close: 0 }, pin),
    ],
  },
];

import { cardAccount } from "../../backend/data/ledger";
import { merchants } from "../../backend/data/merchants";
import { inquire } from "../../backend/services/billing";
import { memberWithPocket } from "../../backend/services/cooperative";
import { openLookUp } from "../../backend/services/loket";
import type { Call } from "../../src/core/request";
import { payFromSavings } from "../../src/features/admission/requests";
import { deposit, withdrawal } from "../../src/features/cooperative/requests";
import { payment } from "../../src/features/loket/requests";
import { payBills, payInstallment } from "../../src/features/student-card/bills/requests";
import { topUp, withdraw } from "../../src/features/student-card/requests";
import { transferQuote } from "../../src/features/wallet/quote";
import type { TransferRecipient } from "../../src/features/wallet/records";
import { transferRequest } from "../../src/features/wallet/transfer/requests";
import { payDonation, payZakat } from "../../src/features/ziswaf/requests";
import { acceptedChild, type moneyWays } from "./moneyWays";

interface MoneyRequest {
  /** A journey in a browser goes the way of this name. */
  name: keyof typeof moneyWays;
  call: (pin: string) => Call;
  /** What the payer's savings have less afterwards. */
  cost: number;
  /** It can't be paid a second time. */
  once?: boolean;
}

const transfer = (
  name: MoneyRequest["name"],
  [type, value]: string[],
  number: string,
  recipient: TransferRecipient,
): MoneyRequest => {
  const dest = { id: 1, name, type: type ?? "", value };
  const quote = transferQuote(dest, "100000");
  return {
    name,
    cost: quote.total,
    call: (pin) => transferRequest({ dest, number, recipient, note: "", quote, app_id: "" }, pin),
  };
};

const card = { account_institution: "101", account_no: cardAccount(63) };

const bills = () => ({
  trx_code: inquire({ user: 1, student: 63 }),
  payment_account: "1010000001",
  bill_items: [631, 632],
  base_fee: 30_000,
  platform_fee: 1500,
  total_fee: 31_500,
});

const pocket = () =>
  ({ member_id: memberWithPocket(), saving_type: "saving_from_user", saving_name: "Umroh" }) as const;

/** Every request that moves a user's money. */
export const moneyRequests: MoneyRequest[] = [
  transfer("a transfer to a user", ["eva", "zamrudin"], "1010000002", { user_id: 2 }),
  transfer("a transfer to a shop", ["mpos", "zamrudin_pos"], "", merchants[0] ?? {}),
  transfer("a transfer to a pupil's card", ["dompa", "dompa"], "", {
    account_institution: "101",
    account_no: cardAccount(90),
  }),
  transfer("a transfer to a bank", ["banks", "bca"], "", {
    bank_account_number: "1234567890",
    bank_account_holder_name: "Yusuf Kurniawan",
  }),
  { name: "a top-up of a pupil's card", cost: 25_000, call: (pin) => topUp(card, 25_000, pin) },
  { name: "a withdrawal from a pupil's card", cost: -7500, call: (pin) => withdraw(card, 10_000, pin) },
  { name: "a payment of tuition", cost: 31_500, once: true, call: (pin) => payBills(bills(), pin) },
  {
    name: "a payment of an installment",
    cost: 27_500,
    once: true,
    call: (pin) => payInstallment(inquire({ user: 1, student: 63, bill: 633 }), 25_000, pin),
  },
  {
    name: "a top-up of an e-wallet",
    cost: 51_000,
    call: (pin) => payment("e-wallet/purchase", { destination_no: "081234567890", product_code: "OVO50", pin }),
  },
  {
    name: "a payment of a water bill",
    cost: 107_000,
    once: true,
    call: (pin) =>
      payment("billing/pdam/payment", {
        trx_code: openLookUp({ destination_no: "110022", selling_price: 107_000 }),
        pin,
      }),
  },
  {
    name: "a payment of a place at a school",
    cost: 800_000,
    once: true,
    call: (pin) => payFromSavings(acceptedChild(), [501], pin),
  },
  {
    name: "a payment of zakat",
    cost: 125_000,
    call: (pin) => payZakat({ oid: 1, zakat_type: "penghasilan", amount: 125_000 }, pin),
  },
  {
    name: "a gift of slots",
    cost: 50_000,
    call: (pin) => payDonation({ donation_id: 2, amount: 50_000, anonymous: true, name: "Siti" }, pin),
  },
  {
    name: "a gift of any amount",
    cost: 250_000,
    call: (pin) => payDonation({ donation_id: 3, amount: 250_000, anonymous: false, name: "Siti" }, pin),
  },
  {
    name: "a deposit into a pocket of the cooperative",
    cost: 50_000,
    call: (pin) => deposit({ ...pocket(), saving_value: 50_000 }, pin),
  },
  {
    name: "a withdrawal from a pocket of the cooperative",
    cost: -10_000,
    call: (pin) => withdrawal({ ...pocket(), withdrawal_value: 10_000, close: 0 }, pin),
  },
];

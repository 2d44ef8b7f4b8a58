import { rupiah, toMoney } from "../../helpers/money";
import { BRANCH_STUDENT_TYPE } from "../../settings/app";
import { ADMIN_FEE, bankFee } from "./fees";
import type { Amount, CashinInvoice, PaymentChannel, TransferDestination } from "./records";

export type TransferKind = "inhouse" | "pos" | "card" | "bank";

/** Which kind of transfer sends money to a destination. */
export function transferKind({ type, value }: Pick<TransferDestination, "type" | "value">): TransferKind {
  if (value === "zamrudin") return "inhouse";
  if (value === "zamrudin_pos") return "pos";
  return type === "dompa" ? "card" : "bank";
}

interface Rule {
  minimum: number;
  fee: (amount: number, isWali: boolean) => number;
  feeHint: string;
  /** The request carries the amount with the fee added to it. Otherwise the service adds the fee. */
  sendsFee?: boolean;
}

const rules: Record<TransferKind, Rule> = {
  inhouse: { minimum: 0, fee: () => 0, feeHint: "" },
  pos: { minimum: 1000, fee: () => ADMIN_FEE, feeHint: "Termasuk biaya admin:", sendsFee: true },
  card: {
    minimum: 1000,
    fee: (_, isWali) => (isWali ? 0 : ADMIN_FEE),
    feeHint: `Pengiriman bukan sebagai wali ${BRANCH_STUDENT_TYPE} termasuk biaya admin:`,
    sendsFee: true,
  },
  bank: { minimum: 25_000, fee: bankFee, feeHint: "Termasuk biaya bank:" },
};

export interface Quote {
  amount: number;
  minimum: number;
  /** What the form says about the least amount and the fee. Empty if there is none. */
  minimumHint: string;
  feeHint: string;
  fee: number;
  /**
   * The amount with the fee; 0 while no amount is typed. With QRIS the fee is taken out of the amount: then this is
   * what reaches the savings.
   */
  total: number;
  /** The amount that the request carries. */
  amountToSend: number;
  /** Why the amount can't be sent. */
  refusal?: string;
}

/**
 * Works out all amounts of a transfer. The form, its checks and the request take them from here, so that they agree.
 */
export function transferQuote(
  destination: Pick<TransferDestination, "type" | "value">,
  typed: Amount,
  isWali = false,
): Quote {
  const { minimum, sendsFee, ...rule } = rules[transferKind(destination)];
  const amount = rupiah(typed);
  const fee = rule.fee(amount, isWali);
  return {
    amount,
    minimum,
    minimumHint: minimum ? `Min. transfer: ${toMoney(minimum)}` : "",
    feeHint: fee ? `${rule.feeHint} ${toMoney(fee)}` : "",
    fee,
    total: amount && amount + fee,
    amountToSend: sendsFee ? amount + fee : amount,
    refusal: amount < minimum ? `Jumlah pengisian minimal ${toMoney(minimum)},-` : undefined,
  };
}

const MINIMUM_DEPOSIT = 25_000;

/**
 * How the form names a channel's fee, and what an amount comes to with it. The first row that fits a channel counts.
 */
const charges: {
  fits: (channel: PaymentChannel) => boolean;
  feeHint: (fee: number) => string;
  total: (amount: number, fee: number) => number;
}[] = [
  {
    fits: ({ value }) => value === "qris" || value === "gopay",
    feeHint: () => "Termasuk biaya QRIS: 1%",
    total: (amount) => amount - amount / 100,
  },
  {
    fits: ({ type }) => type === "ewallet",
    feeHint: () => "Termasuk biaya ewallet: 2%",
    total: (amount) => amount + (amount * 2) / 100,
  },
  {
    fits: ({ fee_type }) => fee_type === "percentage",
    feeHint: (fee) => `Termasuk biaya bank: ${String(fee).replace(".", ",")}%`,
    total: (amount, fee) => amount + (amount * fee) / 100,
  },
  {
    fits: () => true,
    feeHint: (fee) => `Termasuk biaya bank: ${toMoney(fee)}`,
    total: (amount, fee) => amount + rupiah(fee),
  },
];

/** Works out all amounts of a deposit. The request carries the bare amount, since the service sees to the fee. */
export function depositQuote(channel: PaymentChannel, typed: Amount): Quote {
  const amount = rupiah(typed);
  const charge = charges.find(({ fits }) => fits(channel)) as (typeof charges)[number];
  const rate = Number(channel.fee) || 0;
  const total = amount && Math.floor(charge.total(amount, rate));
  return {
    amount,
    minimum: MINIMUM_DEPOSIT,
    minimumHint: `Min. setoran: ${toMoney(MINIMUM_DEPOSIT)}`,
    feeHint: charge.feeHint(rate),
    fee: total - amount,
    total,
    amountToSend: amount,
    refusal: amount < MINIMUM_DEPOSIT ? `Jumlah setoran minimal ${toMoney(MINIMUM_DEPOSIT)},-` : undefined,
  };
}

/** What the user has to pay for an invoice. */
export const invoiceTotal = ({ amount, pg_fee, platform_fee }: CashinInvoice): number =>
  rupiah(amount) + rupiah(pg_fee) + rupiah(platform_fee);

import type { Flag } from "../../../core/records";

type Amount = number | string | null;

export interface LoanRecord {
  id: number;
  member_id: number;
  trx_code: string;
  trx_type: "cashout" | "purchase";
  trx_date: string;
  amount: Amount;
  reason?: string;
  /** For goods: whether the member fetches them. Empty until the member has chosen. */
  selfpickup?: Flag;
  status: string;
  loan_name?: string;
  product_link?: string;
  tenure?: number;
  amount_per_tenure?: Amount;
  provision?: Amount;
  admin_fee?: Amount;
}

/** A contract's rate for one tenor, which is the number of monthly instalments. */
export interface LoanTenure {
  id: number;
  tenure: number;
  /** Percent a month. */
  margin?: Amount;
  /** Percent of the amount, once. */
  admin_fee?: Amount;
  loan_name?: string;
}

/** A kind of loan that the cooperative offers. The screens call it a contract ("akad"). */
export interface LoanProduct {
  id: number;
  code: string;
  rates?: LoanTenure[];
}

export interface LoanSettings {
  products: LoanProduct[];
  provision?: { type: string; value: Amount };
}

export interface LoanMerchant {
  id: number;
  name: string;
  branch_name?: string;
  /** "online" for a marketplace shop. */
  type?: string;
  icon?: string;
}

export interface ProductCategory {
  id: number;
  name: string;
  icon?: string;
}

/** What is bought on credit. */
export interface Goods {
  link: string;
  description: string;
  img: string;
  category: Record<"lvl1" | "lvl1_name" | "lvl2" | "lvl2_name" | "lvl3" | "lvl3_name" | "icon", unknown>;
}

/** One instalment that was billed. */
export interface LoanRepayment {
  id: number;
  member_id: number;
  trx_type: LoanRecord["trx_type"];
  loan_name?: string;
  /** The instalment's number within the loan, from 1. */
  seq: number;
  tenure: number;
  total_invoice: Amount;
  due_date: string;
  billing_date: string;
  payment_date?: string | null;
  /** "va", or another method's code. */
  payment_method?: string;
  /** The code of the bank, if the bill was paid through a virtual account. */
  payment_bank?: string;
}

/** An order to pay bills outside the application. It says where to pay. */
export interface LoanPaymentOrder {
  loan_repayments: Pick<LoanRepayment, "id" | "trx_type" | "total_invoice">[];
  amount: Amount;
  pg_fee: Amount;
  platform_fee: Amount;
  selling_price: Amount;
  channel: "qris" | "va";
  channel_bank: string;
  channel_bank_logo?: string;
  /** The number of the virtual account, or the content of the QR code. */
  channel_destination: string;
  expired_on?: string;
}

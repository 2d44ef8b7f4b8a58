import type { Amount } from "../wallet";

export type Id = number | string;

/** A tuition bill that was saved in the cart. */
export interface CartBillLine {
  id: Id;
  type_name: string;
  remarks?: string;
  /** What was saved for this bill; without it the whole bill is meant. */
  amount?: Amount;
  bill_amount?: Amount;
  /** "Bulanan" for a monthly bill, else the name of its period. */
  period_name: string;
  /** The month of a monthly bill, else the period's number. */
  period: Id;
  year: Id;
  student_nis: string;
  school_id: Id;
}

export type BillKind = "full" | "installment";

/** A way in which an entry can be paid, once a checkout has chosen its kind. */
export interface CartChannel {
  /** A bank's or an e-wallet's name. */
  bank: string;
  bank_logo?: string;
  account_number?: string;
  /** An instant for virtual accounts; for e-wallets the phone's own time, whatever zone it names. */
  expired_on?: string;
  checkout_url?: string;
  qris_payload?: string;
}

/** What is saved for one student, and paid as a whole. */
export interface CartEntry {
  id: Id;
  trx_code: string;
  name: string;
  student_name: string;
  student_nis: string;
  school_id: Id;
  school_name: string;
  /** The sum of its bills as the service counts it. */
  amount: Amount;
  bank_fee?: Amount;
  platform_fee?: Amount;
  /** Empty while lines can be added and removed; afterwards the entry waits for its payment. */
  channel_type?: "bank_va" | "ewallet_qris" | "ewallet_apps" | (string & {}) | null;
  channel_bank?: Record<string, CartChannel> | null;
  bill_descriptions: {
    tuition?: Partial<Record<BillKind, CartBillLine[]>>;
    stipend?: { amount?: Amount };
  };
}

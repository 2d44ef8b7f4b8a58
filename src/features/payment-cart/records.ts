import type { Amount } from "../wallet";

export type Id = number | string;

/** A tuition bill that was saved in the cart. */
export interface CartBillLine {
  id: Id;
  type_name: string;
  remarks?: string;
  /** The amount that was saved for this bill. If it is missing, the whole bill is paid. */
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

/** A bank or e-wallet at which an entry can be paid. The service names them when the kind of payment is chosen. */
export interface CartChannel {
  /** A bank's or an e-wallet's name. */
  bank: string;
  bank_logo?: string;
  account_number?: string;
  /** For virtual accounts the exact moment. For e-wallets local time, even if the text ends in "Z" for UTC. */
  expired_on?: string;
  checkout_url?: string;
  qris_payload?: string;
}

/** What a guardian has saved to pay later for one pupil. An entry is paid as a whole. */
export interface CartEntry {
  id: Id;
  trx_code: string;
  name: string;
  student_name: string;
  student_nis: string;
  school_id: Id;
  school_name: string;
  /** The sum of the entry's bills, as the service has counted it. */
  amount: Amount;
  bank_fee?: Amount;
  platform_fee?: Amount;
  /** Empty while lines can be added and removed. Once the way to pay is chosen, the entry waits for its payment. */
  channel_type?: "bank_va" | "ewallet_qris" | "ewallet_apps" | (string & {}) | null;
  channel_bank?: Record<string, CartChannel> | null;
  bill_descriptions: {
    tuition?: Partial<Record<BillKind, CartBillLine[]>>;
    stipend?: { amount?: Amount };
  };
}

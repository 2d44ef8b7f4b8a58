import type { Flag } from "../../core/records";

/** Amounts arrive as numbers, digits or "25000.00"; `rupiah` makes whole numbers of them. */
export type Amount = number | string | null | undefined;

/** A kind of savings account that the institution offers. `cardsOf` finds the user's account of each kind. */
export interface SavingsProduct {
  code: string;
  enabled: Flag;
  icon?: string;
  description?: string;
}

export interface SavingsAccount {
  no_savings: string;
  balance_savings: Amount;
  /** What the QR code on the account's card contains, there encoded in Base64. */
  qr_savings?: string;
  user_fullname?: string;
  validity_savings?: string;
}

export interface SavingsBalance {
  eva: { balance: Amount; account_holder: string };
}

/** One movement of money. `credit` is what came into the account, `debit` what went out. One of the two is "0.00". */
export interface MutationEntry {
  id: number | string;
  trx_code?: string;
  created_on: string;
  trx_remarks: string;
  credit: string;
  debit: string;
  ending_balance: string;
}

/** The service's reply to a transfer. */
export interface Transaction {
  trx_code: string;
  trx_value?: Amount;
  trx_remarks?: string;
  created_on?: string;
  product_code?: string;
}

/** A bill that a screen hands to the payment sheet. The screen works out `total`: the sheet adds nothing up. */
export interface PaymentSheetBill {
  /** Whom or what the bill is for, such as a pupil's name. Stands over the total and over the items. */
  title?: string;
  sub_total: Amount;
  admin_fee: Amount;
  other_fee?: { title: string; value: Amount }[];
  total: Amount;
  items: { id: number | string; name: string; description?: string; price: Amount }[];
}

/** A way to pay a bill, or to add money to the savings. */
export interface PaymentChannel {
  /** The provider: "qris", "ovo", a bank's code, or "tabungan" and "va" for the payment sheet's own methods. */
  value: string;
  name: string;
  icon?: string | null;
  channel?: string;
  /** In rupiah, or as a percentage of the amount if `fee_type` says so. */
  fee?: Amount;
  fee_type?: "fee" | "percentage" | (string & {});
  /** The background of its row in the list of channels. */
  color?: string | null;
  displayed?: Flag;
  id?: number;
  channel_type?: PaymentKind;
  /** The section of the list of channels that it stands in: "ewallet", "outlet", "va" or "bank_manual". */
  type?: string;
  /** The path of the request for a deposit through this channel. */
  link?: string;
}

export type PaymentKind = "tabungan" | "bank_va" | "qris" | "ewallet" | "ewallet_apps" | "ewallet_qris";

/** How the services list their channels: that of savings, and that of admissions to the school. */
export interface ChannelList {
  cash?: PaymentChannel;
  wallets?: { apps?: PaymentChannel[]; qris?: PaymentChannel };
  banks?: { va?: PaymentChannel[]; retail_outlet?: PaymentChannel[] };
}

/** "eva" is another user's savings, "mpos" a shop's account, and "dompa" a pupil's card. */
type TransferType = "cash" | "eva" | "mpos" | "dompa" | "banks" | "wallets";

/** A place that money can be sent to. `type` is the group under which the service lists it. */
export interface TransferDestination {
  id: number | string;
  name: string;
  icon?: string;
  displayed?: Flag;
  value?: string;
  type: TransferType | (string & {});
}

/** Whom an account number belongs to. Which fields are filled depends on the kind of destination. */
export interface TransferRecipient {
  id?: number | string;
  status?: "SUCCESS" | "PENDING" | "WAITING_ON_BANK" | (string & {});
  status_savings?: Flag;
  failure_reason?: string;
  user_fullname?: string;
  bank_account_holder_name?: string;
  account_holder?: string;
  name?: string;
  user_id?: number | string;
  app_id?: string;
  nis?: string;
  account_merchant?: string | number;
  account_institution?: string;
  account_no?: string;
  bank_account_number?: string;
}

/** A deposit that the user still has to pay. Which fields are filled depends on the channel. */
export interface CashinInvoice {
  int_code?: string;
  channel_account?: string;
  channel_bank_logo?: string;
  amount?: Amount;
  pg_fee?: Amount;
  platform_fee?: Amount;
  /** What the user pays. */
  paid?: Amount;
  expired_on?: string;
  created_on?: string;
  checkout_url?: string;
  qris_payload?: string;
  qr_string?: string;
  name?: string;
}

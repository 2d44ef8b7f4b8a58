/** Amounts arrive as numbers, digits or "25000.00"; `rupiah` makes whole numbers of them. */
export type Amount = number | string | null | undefined;

/** A kind of savings account that the institution offers. The i-th enabled one belongs to the user's i-th account. */
export interface SavingsProduct {
  code: string;
  enabled: boolean | number;
  icon?: string;
  description?: string;
}

export interface SavingsAccount {
  no_savings: string;
  balance_savings: Amount;
  /** Its card's QR code holds this in Base64. */
  qr_savings?: string;
  user_fullname?: string;
  validity_savings?: string;
}

export interface SavingsBalance {
  eva: { balance: Amount; account_holder: string };
}

/** One movement of an account. Of `credit` and `debit` one is "0.00". */
export interface MutationEntry {
  id: number | string;
  trx_code?: string;
  created_on: string;
  trx_remarks: string;
  credit: string;
  debit: string;
  ending_balance: string;
}

/** What a transfer answers; its receipt is completed from the bill payments' record. */
export interface Transaction {
  trx_code: string;
  trx_value?: Amount;
  trx_remarks?: string;
  created_on?: string;
  product_code?: string;
}

/** What a caller hands to the payment sheet. Callers add the amounts up; the sheet only shows them. */
export interface PaymentSheetBill {
  /** Over the list of items, such as a student's name. */
  title?: string;
  sub_total: Amount;
  admin_fee: Amount;
  other_fee?: { title: string; value: Amount }[];
  total: Amount;
  items: { id: number | string; name: string; description?: string; price: Amount }[];
}

/** A way to pay or to add money, with its fee rule. */
export interface PaymentChannel {
  /** The provider: "qris", "ovo", a bank's code, or "tabungan" and "va" for the payment sheet's own methods. */
  value: string;
  name: string;
  icon?: string | null;
  channel?: string;
  /** Rupiah, or a percentage of the amount. */
  fee?: Amount;
  fee_type?: "fee" | "percentage" | (string & {});
  /** Behind its row in the list of channels. */
  color?: string | null;
  displayed?: number | boolean;
  id?: number;
  channel_type?: PaymentKind;
  /** Which section of the list of channels holds it, and where its deposits are asked for. */
  type?: string;
  link?: string;
}

export type PaymentKind = "tabungan" | "bank_va" | "qris" | "ewallet" | "ewallet_apps" | "ewallet_qris";

/** The channels of savings and those of admission come in one shape. */
export interface ChannelList {
  cash?: PaymentChannel;
  wallets?: { apps?: PaymentChannel[]; qris?: PaymentChannel };
  banks?: { va?: PaymentChannel[]; retail_outlet?: PaymentChannel[] };
}

type TransferType = "cash" | "eva" | "mpos" | "dompa" | "banks" | "wallets";

/** Where money can go; `type` is the group that it was listed under. */
export interface TransferDestination {
  id: number | string;
  name: string;
  icon?: string;
  displayed?: boolean | number;
  value?: string;
  type: TransferType | (string & {});
}

/** What the check of a typed number answers. */
export interface TransferRecipient {
  id?: number | string;
  status?: "SUCCESS" | "PENDING" | "WAITING_ON_BANK" | (string & {});
  status_savings?: string | number;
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

/** A deposit that waits for its payment. Each channel fills what its view shows. */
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

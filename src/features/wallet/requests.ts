import type { Call } from "../../core/request";
import type {
  Amount,
  CashinInvoice,
  MutationEntry,
  SavingsAccount,
  SavingsBalance,
  SavingsProduct,
  TransferDestination,
} from "./records";

/** A purchase or bill payment at the counter ("loket"), as the counter's service keeps it. */
export interface LoketTransaction {
  id?: number | string;
  trx_code: string;
  product_code?: string;
  created_on?: string;
  remarks?: string;
  ref_code?: string;
  destination_holder?: string;
  destination_no?: string;
  destination_meter?: string;
  token_code?: string;
  selling_price?: Amount;
  platform_fee?: Amount;
  partner_fee?: Amount;
  /** 1 to 5. `getTransactionStatus` says what each number means. */
  status_level?: number;
  /** "00" once the provider has carried it out. */
  status_provider?: string;
}

/** The reads that show movements of money. */
export const HISTORIES = ["latest_mutation", "mutation", "santri_mutation"];

/**
 * The reads that are out of date once money has moved. Some are about pupils' cards: a bill can put money on a card.
 */
export const MONEY_READS = ["status", "balance", "user_wallets", "santri", "student_balance", ...HISTORIES];

const saving = { endpoint: "endpointSaving" } as const;

export const savingsProducts = (): Call<SavingsProduct[]> => ({ ...saving, name: "wallets", url: "savings/products" });

export const savingsAccounts = (): Call<SavingsAccount[]> => ({
  ...saving,
  name: "user_wallets",
  url: "users/savings/all",
});

export const savingsBalance = (): Call<SavingsBalance> => ({
  ...saving,
  name: "balance",
  url: "users/savings/all/balance",
});

/** Deposits that the user has asked for and not paid yet. */
export const unpaidDeposits = (): Call<CashinInvoice[]> => ({
  ...saving,
  name: "unpaid",
  url: "users/eva/cashin/list/unpaid/va",
});

interface AccountKey {
  account_institution: string;
  account_no: string;
}

export const latestMutations = (account: AccountKey): Call<MutationEntry[]> => ({
  ...saving,
  name: "latest_mutation",
  method: "post",
  url: "users/savings/eva/mutation/latest",
  body: account,
});

/** The account's movements between two days, "YYYY-MM-DD". */
export const mutations = (
  body: AccountKey & { date_start: string; date_end: string },
  page: number,
): Call<{ items: MutationEntry[]; total_pages: number }> => ({
  ...saving,
  name: "mutation",
  method: "post",
  url: "users/savings/eva/mutation",
  params: { pagination: true, page, size: 10 },
  body,
});

/** Where money can be sent to, grouped by kind. The groups come in the order in which they are shown. */
export const transferDestinations = (): Call<Record<string, Omit<TransferDestination, "type">[]>> => ({
  ...saving,
  name: "payments",
  url: "users/eva/transfer/list",
});

export const loketTransaction = (trx_code: string): Call<LoketTransaction> => ({
  name: "trx_list_item",
  endpoint: "endpointLoket",
  url: "transaction",
  params: { trx_code },
});

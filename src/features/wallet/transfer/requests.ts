import type { PartnerApp } from "../../../core/records";
import type { Call } from "../../../core/request";
import { toMoney } from "../../../helpers/money";
import { studentSearch } from "../../students";
import type { PinCall } from "../pin/sendPayment";
import { type Quote, type TransferKind, transferKind } from "../quote";
import type { Transaction, TransferDestination, TransferRecipient } from "../records";

/** The institutions whose pupils have cards. */
export const cardPartners = (): Call<PartnerApp[]> => ({
  name: "pesantren_list",
  endpoint: "endpointUser",
  url: "apps/lumora",
  params: { whiteLabel: 1 },
});

type Check = Call<TransferRecipient | TransferRecipient[] | null>;

const saving = { name: "transfer_validation", endpoint: "endpointSaving" } as const;

/**
 * The request that finds a recipient, for each kind of destination. A pupil's card is found by the pupil's number
 * (NIS).
 */
const checks: Record<string, (number: string, dest: TransferDestination, partner: string) => Check> = {
  eva: (account_no, { type }) => ({
    ...saving,
    url: "users/eva/transfer/validation",
    params: { account_no, account_type: type },
  }),
  mpos: (account_no) => ({ ...saving, url: "users/eva/transfer/mpos/validation", params: { account_no } }),
  dompa: (nis, _, app) => studentSearch(nis, app),
  banks: (account_number, { value }) => ({
    ...saving,
    url: "users/eva/transfer/interbank/validation",
    params: { account_number, account_bank: value },
  }),
};

/** Asks whom a number belongs to. Gives nothing for cash and e-wallets, which have no such check. */
export const recipientCheck = (dest: TransferDestination, number: string, partner = ""): Check | undefined =>
  checks[dest.type]?.(number, dest, partner);

/** A transfer, as the user has filled it in. */
export interface Transfer {
  dest: TransferDestination;
  /** The recipient's number, as the user has typed it. */
  number: string;
  recipient: TransferRecipient;
  note: string;
  quote: Pick<Quote, "amount" | "amountToSend" | "total">;
  /** The institution that the application serves. */
  app_id: string;
  /** The sender's name. */
  holder?: string;
}

const accountOf = ({ account_institution, account_no }: TransferRecipient) => ({ account_institution, account_no });

type Request = Pick<PinCall, "endpoint" | "url" | "body" | "pays">;

const requests: Record<TransferKind, (transfer: Transfer, pin: string) => Request> = {
  inhouse: ({ number, recipient, note, quote, app_id }, pin) => ({
    endpoint: "endpointSaving",
    url: "users/eva/transfer/inhouse",
    body: {
      trx: { remarks: note },
      recipient: { app_id, user_id: recipient.user_id, account_no: number },
      pin,
      amount: quote.amountToSend,
    },
    pays: { account: number, amount: quote.amount },
  }),
  pos: ({ recipient, note, quote }, pin) => ({
    endpoint: "endpointSaving",
    url: "users/eva/transfer/mpos",
    body: {
      trx: { remarks: note },
      recipient: {
        merchant_id: recipient.account_merchant,
        merchant_account: `${recipient.account_institution ?? ""}${recipient.account_no ?? ""}`,
      },
      pin,
      amount: quote.amountToSend,
    },
    pays: { ...accountOf(recipient), amount: quote.amount },
  }),
  card: ({ recipient, quote }, pin) => ({
    endpoint: "endpointGuardian",
    url: "students/debit/other",
    body: { ...accountOf(recipient), type: "pocket", amount: quote.amountToSend, pin },
    pays: { ...accountOf(recipient), amount: quote.amount },
  }),
  bank: ({ dest, recipient, note, quote, holder }, pin) => ({
    endpoint: "endpointSaving",
    url: "users/eva/transfer/interbank",
    body: {
      trx: { remarks: note || [holder, toMoney(quote.amount)].filter(Boolean).join(" ") },
      recipient: {
        account_bank: dest.value,
        account_no: recipient.bank_account_number,
        account_holder: recipient.bank_account_holder_name,
      },
      source: "eva",
      pin,
      amount: quote.amountToSend,
    },
    pays: { bank: dest.value, account: recipient.bank_account_number, amount: quote.amount },
  }),
};

/** All kinds of transfer share one name, so that no second transfer can be sent while the first one runs. */
export const transferRequest = (transfer: Transfer, pin: string): PinCall<Transaction | null> => ({
  name: "transfer",
  method: "post",
  ...requests[transferKind(transfer.dest)](transfer, pin),
});

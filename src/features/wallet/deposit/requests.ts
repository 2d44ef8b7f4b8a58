import type { Call } from "../../../core/request";
import type { CashinInvoice, ChannelList, PaymentChannel } from "../records";

const saving = { endpoint: "endpointSaving" } as const;

export const cashinChannels = (): Call<ChannelList> => ({
  ...saving,
  name: "cashin_list",
  url: "users/eva/cashin/list",
});

interface Deposit {
  /** The number of the user's own savings account. */
  account_no: string;
  /** Whole rupiah, before any fee. */
  amount: number;
  /** Only OVO asks for it. */
  phone?: string;
}

/** Asks for a deposit. The reply says how the user can pay it. */
export const depositRequest = (
  { value, link = "" }: PaymentChannel,
  { account_no, amount, phone }: Deposit,
): Call<CashinInvoice> => ({
  ...saving,
  name: "cashin",
  method: "post",
  needsData: true,
  url: link,
  body: { account_no, provider: value, amount, phone },
});

/** Reports a transfer that the user has made at their bank. `evidence` is the address of a picture that proves it. */
export const reportRequest = (report: { evidence: string; amount: number; account_no: string }): Call => ({
  ...saving,
  name: "manual_cashin_report",
  method: "post",
  url: "users/eva/cashin/manual",
  body: { ...report, channel_bank: "bca" },
});

/** The reported transfers that the staff haven't verified yet. */
export const unverifiedReports = (): Call<CashinInvoice[]> => ({
  ...saving,
  name: "unverified",
  url: "users/eva/cashin/manual/list",
});

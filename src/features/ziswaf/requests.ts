import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { DonationCampaign } from "../../helpers/campaign";
import type { Amount, PinCall } from "../wallet";

const ziswaf = { endpoint: "endpointZiswaf" } as const;
type Id = DonationCampaign["id"];

/** A donation to a campaign, or money that the campaign has paid out. */
export interface DonorEntry {
  /** Empty if the donor is anonymous. */
  donor_name?: string | null;
  created_on: string;
  /** 1 for money that was paid out. Its amount is `debit`, that of a donation is `credit`. */
  pay_out?: number | string | null;
  credit?: Amount;
  debit?: Amount;
}

export const campaignList = (): Call<PageData<DonationCampaign>> => ({
  ...ziswaf,
  name: "donation_list",
  url: "donation/list",
});

/** The packages with which users support a child ("wali asuh"). */
export const fosterPackages = (): Call<PageData<DonationCampaign>> => ({
  ...ziswaf,
  name: "donation_list_orang_tua_asuh",
  url: "donation/list",
  params: { topic: "orang_tua_asuh" },
});

export const campaignDetail = (donation_id: Id): Call<DonationCampaign> => ({
  ...ziswaf,
  name: "donation",
  url: "donation",
  params: { donation_id },
});

export const donorList = (donation_id: Id): Call<DonorEntry[]> => ({
  ...ziswaf,
  showError: false,
  name: "donation_donors",
  url: "donation/donors",
  params: { donation_id },
});

/** A donation or a zakat payment of the user. */
export interface Given {
  trx_code: string;
  credit: Amount;
  created_on: string;
}

export interface DonationRecord extends Given {
  donation_name: string;
}

export const donationHistory = (): Call<DonationRecord[]> => ({
  ...ziswaf,
  name: "donation_histories",
  url: "donation/histories",
});

export const zakatHistory = (): Call<(Given & { zakat_type: string })[]> => ({
  ...ziswaf,
  name: "zakat_histories",
  url: "zakat/histories",
});

/** The amils: organisations that collect zakat and hand it out. */
export const amilList = (): Call<PageData<{ id: number; name: string }>> => ({
  ...ziswaf,
  name: "laziswaf_list",
  url: "laziswaf/list",
});

export const zakatTypes = (): Call<{ name: string; type: string }[]> => ({
  ...ziswaf,
  name: "zakat_type",
  url: "zakat/type",
});

/** The price of a gram of gold. */
export const goldPrice = (): Call<{ price?: Amount }> => ({
  name: "rate",
  endpoint: "endpointIslam",
  url: "exchange/rate",
  params: { type: "gold" },
});

export interface ZakatPayment {
  /** The amil's id. */
  oid: number;
  zakat_type: string;
  amount: number;
}

/**
 * `means` are given if the amount changes with the price of gold. Then the means, and not the amount, say whether two
 * payments are the same.
 */
export const payZakat = (payment: ZakatPayment, pin: string, means?: object): PinCall => ({
  ...ziswaf,
  name: "payment_zakat",
  method: "post",
  url: "zakat/payment",
  body: { ...payment, pin },
  pays: { ...payment, amount: means ?? payment.amount },
});

export interface Donation {
  donation_id: Id;
  amount: number;
  /** Hides the donor's name from others. */
  anonymous: boolean;
  name?: string;
}

export const payDonation = (donation: Donation, pin: string): PinCall => ({
  ...ziswaf,
  name: "payment_donation",
  method: "post",
  url: "donation/payment",
  body: { ...donation, pin },
  pays: { campaign: donation.donation_id, amount: donation.amount },
});

/**
 * The names of all reads about donations. They load anew after a payment. Otherwise it would look as if nothing was
 * paid, and the user would pay again.
 */
export const DONATION_READS = [
  "donation",
  "donation_donors",
  "donation_list",
  "donation_list_orang_tua_asuh",
  "donation_histories",
];

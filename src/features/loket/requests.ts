import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { LoketTransaction, PinCall } from "../wallet";
import type { LoketInquiry, LoketProduct } from "./records";

const loket = { endpoint: "endpointLoket", method: "post" } as const;

export const productList = (name: string, url: string, body?: object): Call<LoketProduct[]> => ({
  ...loket,
  name,
  url,
  body,
});

export const inquiry = (url: string, body: object): Call<LoketInquiry> => ({ ...loket, name: url, url, body });

/**
 * Each kind of payment has a name of its own, and only one payment of each name runs at a time. `pays` holds the number
 * for which the user pays, and the product or the company.
 */
export const payment = (url: string, body: object, pays: object): PinCall => ({
  ...loket,
  name: url,
  url,
  body,
  pays,
  needsData: "trx_code",
});

/** The user's transactions between two days, "YYYY-MM-DD". */
export const transactionList = (days: { date_start: string; date_end: string }): Call<LoketTransaction[]> => ({
  name: "trx_list",
  endpoint: "endpointLoket",
  url: "transaction/list",
  params: days,
});

interface Banner {
  id: number | string;
  image: string;
  name: string;
  /** HTML. */
  description: string;
}

export const loketBanners = (): Call<Banner[]> => ({
  name: "banner_loket",
  endpoint: "endpointLoket",
  url: "media/banner",
});

/** The institution's own campaign for donations, if it has one. */
export const ownCampaign = (): Call<PageData<{ id?: number | string }>> => ({
  name: "donation_list_faidana",
  endpoint: "endpointZiswaf",
  url: "donation/list",
  params: { topic: "faidana" },
});

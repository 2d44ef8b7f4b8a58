import type { Flag } from "../../core/records";
import type { Amount } from "../wallet";

/** A product that users can buy, or a company whose bills they can pay. */
export interface LoketProduct {
  id?: number | string;
  price_id?: string;
  product_code?: string;
  product_name?: string;
  product_description?: string;
  desc?: string;
  /** The face value. */
  denom?: Amount;
  selling_price?: Amount;
  promo?: Flag;
  type?: string;
  /** Addresses of pictures. */
  icon?: string;
  logo?: string;
}

/** The service's reply to a search for a bill. The kind of bill decides which fields are there. */
export interface LoketInquiry {
  destination_holder?: string;
  destination_name?: string;
  destination_no?: string;
  destination_meter?: string;
  category_segmentation?: string;
  /** What the bill is for, or why there is nothing to pay. */
  remarks?: string;
  admin_price?: Amount;
  selling_price?: Amount;
  /** The code of the transaction that the search has opened, and the provider's code for it. */
  trx_code?: string;
  ext_code?: string;
}

/** A provider of e-wallets or of cards, to which users can add money. */
export interface TopupProvider {
  type: "ewallet" | "emoney";
  name: string;
  code: string;
  image: string;
}

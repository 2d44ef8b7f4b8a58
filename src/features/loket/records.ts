import type { Flag } from "../../core/records";
import type { Amount } from "../wallet";

/** What the service of bill payments sells, or a company whose bills it takes. */
export interface LoketProduct {
  id?: number | string;
  price_id?: string;
  product_code?: string;
  product_name?: string;
  product_description?: string;
  desc?: string;
  /** Face value. */
  denom?: Amount;
  selling_price?: Amount;
  promo?: Flag;
  type?: string;
  /** Addresses of pictures. */
  icon?: string;
  logo?: string;
}

/** What a look-up tells of a customer and their bill; each service fills its own fields. */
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
  /** The transaction that the look-up has opened, and the provider's name for it. */
  trx_code?: string;
  ext_code?: string;
}

/** Whose balance can be topped up: an e-wallet's or a card's. */
export interface TopupProvider {
  type: "ewallet" | "emoney";
  name: string;
  code: string;
  image: string;
}

/** The address of a picture, or what `require` gives for a bundled one. */
export type PictureSource = string | number;

/** "percentage" stands for a part of the price in percent, "fee" for an amount in rupiah. */
type DiscountType = "fee" | "percentage" | (string & {});

export interface Pricing {
  selling_price: number;
  /** The price before the discount. */
  bottom_price?: number;
  /** Says whether the two amounts below are percent or rupiah. */
  discount_type?: DiscountType;
  discount_amount?: number | string | null;
  discount_amount_online?: number | string | null;
}

export interface MarketProduct extends Pricing {
  id: number;
  merchant_id: number;
  name: string;
  description: string | null;
  image_file: PictureSource;
  images: { image: PictureSource }[];
}

export interface SubCategory {
  id: number;
  name: string;
  icon: PictureSource;
}

export interface MarketCategory extends SubCategory {
  sub: SubCategory[];
}

export interface MarketPrice {
  price: number;
  discount_type: DiscountType;
  discount_amount: number;
}

/** A product in the cart. The first of its prices counts. */
export interface CartLine extends Omit<MarketProduct, "image_file"> {
  thumbnail: PictureSource;
  /** The weight of one piece, in grams. */
  weight: number;
  prices: [MarketPrice, ...MarketPrice[]];
  qty: number;
  qty_available: number;
}

export interface MerchantCart {
  merchant_id: number;
  merchant_name: string;
  merchant_city_name: string;
  merchant_province_name: string;
  products: CartLine[];
  /** The buyer's message to the seller. */
  note?: string;
}

export interface MarketAddress {
  id: number;
  address_name: string;
  /** The phone number with the country's code, but without a plus sign. */
  receive_phone: string;
  address: string;
  shipping_city_name: string;
  province_name: string;
}

/** One service of a courier. */
export interface CourierOption {
  code: string;
  service: string;
  /** How many days the delivery takes, such as "4" or "1-2". "0" or an empty text means less than a day. */
  estimation_day: string;
}

/** An address, or what `require` gives for a bundled picture. */
export type PictureSource = string | number;

/** "percentage" of the price, or "fee": rupiah. */
type DiscountType = "fee" | "percentage" | (string & {});

export interface Pricing {
  selling_price: number;
  /** What it cost before the discount. */
  bottom_price?: number;
  /** The unit of both amounts. */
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

/** A product in the cart, which costs what the first of its prices says. */
export interface CartLine extends Omit<MarketProduct, "image_file"> {
  thumbnail: PictureSource;
  /** Of one piece, in grams. */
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
  /** What the buyer asks the seller for. */
  note?: string;
}

export interface MarketAddress {
  id: number;
  address_name: string;
  /** With the country's code, without a plus sign. */
  receive_phone: string;
  address: string;
  shipping_city_name: string;
  province_name: string;
}

/** One service of a courier. */
export interface CourierOption {
  code: string;
  service: string;
  /** "4", "1-2", "0" or nothing. */
  estimation_day: string;
}

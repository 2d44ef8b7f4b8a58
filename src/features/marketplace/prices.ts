import { toMoney } from "../../helpers/money";
import type { CartLine, MarketPrice, Pricing } from "./records";

interface PriceTag {
  price: string;
  label?: string;
  /** The price before the discount, which is shown struck through. */
  struck?: string;
}

/** Only a zero says that there is no discount. If the amount is missing, there may be a discount. */
const isNone = (amount: Pricing["discount_amount"]) => amount !== undefined && amount !== null && Number(amount) === 0;

/** How the catalogue shows a product's price. The selling price already includes the discount. */
export function priceTag(product: Pricing, place: "card" | "favourite" | "detail"): PriceTag {
  const { discount_type, discount_amount, discount_amount_online } = product;
  const online = Number(discount_amount_online) || 0;
  const label = discount_type === "fee" ? `Potongan ${toMoney(online)}` : `Diskon ${online}%`;
  const reduced = place === "detail" ? online !== 0 : !isNone(discount_amount) || !isNone(discount_amount_online);
  return {
    price: toMoney(product.selling_price),
    label: online && place !== "favourite" ? label : undefined,
    struck: reduced ? toMoney(product.bottom_price) : undefined,
  };
}

/** The fields that decide what a line of the cart costs. */
export type Bought = Pick<CartLine, "prices" | "qty">;

/** Removes the tiny errors that come from binary fractions. Half a rupiah stays. */
const exact = (amount: number) => Math.round(amount * 1e4) / 1e4;

const discountOf = ({ price, discount_type, discount_amount }: MarketPrice, qty: number) => {
  if (discount_type === "fee") return qty * discount_amount;
  return discount_type === "percentage" ? (qty * price * discount_amount) / 100 : 0;
};

/** What these lines cost together, with parts of a rupiah. The screen cuts the sums down to whole rupiah. */
export function lineSums(lines: Bought[]) {
  const sumOf = (amount: (price: MarketPrice, qty: number) => number) =>
    exact(lines.reduce((sum, { prices: [price], qty }) => sum + amount(price, qty), 0));
  const subTotal = sumOf(({ price }, qty) => price * qty);
  const discount = sumOf(discountOf);
  return { subTotal, discount, total: exact(subTotal - discount) };
}

/** What one piece of a product in the cart costs. */
export function unitPrice({ prices }: Pick<Bought, "prices">): PriceTag {
  const [{ price, discount_amount }] = prices;
  return {
    price: toMoney(lineSums([{ prices, qty: 1 }]).total),
    struck: discount_amount > 0 ? toMoney(price) : undefined,
  };
}

import { keyOf } from "../cart/store";
import { type Bought, lineSums } from "../prices";
import type { CartLine, MerchantCart } from "../records";

/** The fee for one transaction, in rupiah. */
const FEE = 5000;

/** What the buyer pays for an order. Shipping costs nothing, as long as the user can't choose a courier's service. */
export function orderSums(lines: Bought[], shipping = 0) {
  const sums = lineSums(lines);
  return { ...sums, shipping, total: sums.total + FEE + shipping };
}

/** The merchants from whom something is bought, each with the chosen products only. */
export function boughtOf(dataCart: MerchantCart[], dataBuy: CartLine[]): MerchantCart[] {
  const keys = dataBuy.map(keyOf);
  return dataCart
    .map((merchant) => ({ ...merchant, products: merchant.products.filter((line) => keys.includes(keyOf(line))) }))
    .filter(({ products }) => products.length);
}

import { keyOf } from "../cart/store";
import { type Bought, lineSums } from "../prices";
import type { CartLine, MerchantCart } from "../records";

/** What each transaction costs. */
const FEE = 5000;

/** What is paid for an order. Its delivery costs nothing as long as no service of a courier can be chosen. */
export function orderSums(lines: Bought[], shipping = 0) {
  const sums = lineSums(lines);
  return { ...sums, shipping, total: sums.total + FEE + shipping };
}

/** Of each merchant what is bought there; the others are left out. */
export function boughtOf(dataCart: MerchantCart[], dataBuy: CartLine[]): MerchantCart[] {
  const keys = dataBuy.map(keyOf);
  return dataCart
    .map((merchant) => ({ ...merchant, products: merchant.products.filter((line) => keys.includes(keyOf(line))) }))
    .filter(({ products }) => products.length);
}

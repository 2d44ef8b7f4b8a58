/** The content of the cart. It isn't saved, so it is lost when the application closes. */
import { sharedValue } from "../../../core/sharedValue";
import type { CartLine, MerchantCart } from "../records";
import { sampleCart } from "../sample";

const cart = sharedValue(sampleCart);
export const useCart = cart.use;

const change = (merchant_id: number, changes: (merchant: MerchantCart) => Partial<MerchantCart>) =>
  cart.set(
    cart
      .get()
      .map((merchant) => (merchant.merchant_id === merchant_id ? { ...merchant, ...changes(merchant) } : merchant)),
  );

/** Identifies a line of the cart. The product's id isn't enough, since two merchants may use the same one. */
export const keyOf = ({ merchant_id, id }: CartLine): string => `${merchant_id}-${id}`;

/** Adds `count` to a line's quantity. It stays between one and what the merchant has in stock. */
export const addPieces = ({ merchant_id, id, qty_available }: CartLine, count: number): void =>
  change(merchant_id, ({ products }) => ({
    products: products.map((line) =>
      line.id === id ? { ...line, qty: Math.max(1, Math.min(line.qty + count, qty_available)) } : line,
    ),
  }));

export const removeLine = ({ merchant_id, id }: CartLine): void =>
  change(merchant_id, ({ products }) => ({ products: products.filter((line) => line.id !== id) }));

export const setNote = (merchant_id: number, note: string): void => change(merchant_id, () => ({ note }));

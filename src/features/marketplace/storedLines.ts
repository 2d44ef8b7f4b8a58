import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { storage } from "../../device/storage";
import type { MarketProduct } from "./records";

export interface StoredCartLine {
  merchant_id: number;
  product_id: number;
  qty: number;
  note: string;
}

/** What this phone holds of a product in the cart. What can't be read is no line. */
async function checkStoredCartLine({ merchant_id, id }: MarketProduct): Promise<StoredCartLine[]> {
  try {
    const { qty, note } = JSON.parse((await storage.getItem(`${merchant_id}${id}`)) ?? "");
    return [{ merchant_id, product_id: id, qty, note }];
  } catch {
    return [];
  }
}

export const loadStoredCartLines = async (products: MarketProduct[]): Promise<StoredCartLine[]> =>
  (await Promise.all(products.map(checkStoredCartLine))).flat();

/** The stored lines of these products, read anew whenever the page comes to the front. Nothing stores or shows any yet. */
export function useStoredCartLines(products: MarketProduct[]) {
  const [lines, setLines] = useState<StoredCartLine[]>([]);
  const load = useCallback(() => void loadStoredCartLines(products).then(setLines), [products]);
  useFocusEffect(load);
  return { lines, load };
}

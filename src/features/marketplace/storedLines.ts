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

/** Reads the line that the phone has stored for a product. Gives an empty list without one, or if it can't be read. */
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

/**
 * Reads the stored lines of these products whenever the page comes to the front. Nothing stores or shows such lines
 * yet.
 */
export function useStoredCartLines(products: MarketProduct[]) {
  const [lines, setLines] = useState<StoredCartLine[]>([]);
  const load = useCallback(() => void loadStoredCartLines(products).then(setLines), [products]);
  useFocusEffect(load);
  return { lines, load };
}

import { useState } from "react";
import { useList, useQuery } from "../../../core/queries";
import { amilList, goldPrice, zakatTypes } from "../requests";
import { after, newZakat, type ZakatStep, zakatOf } from "./zakat";

/** What the user works out, with what the services know for it. */
export function useZakat() {
  const amils = useList(amilList());
  const kinds = useList(zakatTypes());
  const rate = useQuery({ ...goldPrice(), showError: false });
  const price = Number(rate.data?.price) || undefined;
  const [zakat, setZakat] = useState(newZakat);
  const tell = (step: ZakatStep) => setZakat((now) => after(now, step, price));
  return { amils, kinds, rate, zakat, tell, amount: zakatOf(zakat, price) };
}

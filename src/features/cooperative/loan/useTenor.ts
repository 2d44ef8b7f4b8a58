import { useState } from "react";
import { showToast } from "../../../core/messages";
import type { LoanProduct } from "./records";
import { MAX_MONTH, tenorRange } from "./rules";

/** The contract and the months of a loan; each contract has months of its own. */
export function useTenor() {
  const [akad, setAkad] = useState<LoanProduct>();
  const [range, setRange] = useState({ minimum: 1, maximum: MAX_MONTH, tenor: 1 });
  return {
    akad,
    tenor: range.tenor,
    akadProps: {
      selected: akad,
      setSelected: (product: LoanProduct) => {
        const next = tenorRange(product, range.tenor);
        setAkad(product);
        setRange(next);
        if (next.tenor !== range.tenor)
          setTimeout(() => showToast("Tenor yang dipilih disesuaikan berdasarkan Akad yang dipilih."), 500);
      },
    },
    tenorProps: {
      selectedMonth: range.tenor,
      setSelectedMonth: (tenor: number) => setRange((before) => ({ ...before, tenor })),
      minimumMonth: range.minimum,
      maximumMonth: range.maximum,
    },
  };
}

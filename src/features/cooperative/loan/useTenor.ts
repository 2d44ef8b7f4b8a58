import { useState } from "react";
import { showToast } from "../../../core/messages";
import type { LoanProduct } from "./records";
import { MAX_MONTH, tenorRange } from "./rules";

/** The contract and the months of a loan; each contract has months of its own. */
export function useTenor() {
  const [akad, setAkad] = useState<LoanProduct>();
  /** Where the slider stands; that may be between two rates. */
  const [months, setMonths] = useState(1);
  const { minimum, maximum, tenor } = akad
    ? tenorRange(akad, months)
    : { minimum: 1, maximum: MAX_MONTH, tenor: months };
  return {
    akad,
    tenor,
    akadProps: {
      selected: akad,
      setSelected: (product: LoanProduct) => {
        const next = tenorRange(product, tenor);
        setAkad(product);
        setMonths(next.tenor);
        if (next.tenor !== tenor)
          setTimeout(() => showToast("Tenor yang dipilih disesuaikan berdasarkan Akad yang dipilih."), 500);
      },
    },
    tenorProps: {
      selectedMonth: tenor,
      position: months,
      setSelectedMonth: setMonths,
      minimumMonth: minimum,
      maximumMonth: maximum,
    },
  };
}

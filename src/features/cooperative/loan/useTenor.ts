import { useState } from "react";
import { showToast } from "../../../core/messages";
import type { LoanProduct } from "./records";
import { MAX_MONTH, tenorRange } from "./rules";

/** The contract of a loan and its tenor, which is the number of months. Each contract offers other tenors. */
export function useTenor() {
  const [akad, setAkad] = useState<LoanProduct>();
  /** The slider's position. If the contract has no rate for this number of months, `tenor` differs from it. */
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

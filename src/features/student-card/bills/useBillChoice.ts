import { useRef } from "react";
import { useQuery } from "../../../core/queries";
import { useChosen } from "../../../core/useChosen";
import { isChosen } from "../../../helpers/choice";
import { rowsIn } from "../../../helpers/rows";
import type { GuardianStudent } from "../../students";
import { paymentOf } from "./lines";
import { type BillLine, regularBills } from "./requests";

/** A student's open bills, and which of them are to be paid. */
export function useBillChoice(student: GuardianStudent) {
  // After a pull, a payment or a save all are chosen, but not after a reload that nobody asked for.
  const anew = useRef(false);
  const read = useQuery({
    ...regularBills(student),
    loginedOnly: true,
    onSuccess: () => {
      if (anew.current) chooseAll();
      anew.current = false;
    },
  });
  const inquiry = read.data ?? undefined;
  const lines = read.data === undefined ? undefined : rowsIn(inquiry?.bill_items);
  const { chosen, choose, chooseNone, chooseAll } = useChosen(lines ?? []);
  const startAnew = () => {
    anew.current = true;
  };
  return {
    read: {
      ...read,
      refetch: () => {
        startAnew();
        return read.refetch();
      },
    },
    inquiry,
    lines,
    chosen,
    choose: (line: BillLine) => {
      // What is taken off while the bills load stays off.
      if (isChosen(chosen, line)) anew.current = false;
      choose(line);
    },
    /** What was chosen is paid or saved. */
    settle: () => {
      startAnew();
      chooseNone();
    },
    ...paymentOf(inquiry ?? { trx_code: "" }, chosen),
  };
}

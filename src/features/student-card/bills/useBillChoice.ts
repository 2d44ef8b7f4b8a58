import { useState } from "react";
import { useQuery } from "../../../core/queries";
import { toggle } from "../../../helpers/choice";
import { rowsIn } from "../../../helpers/rows";
import type { GuardianStudent } from "../../students";
import { paymentOf } from "./lines";
import { type BillLine, regularBills } from "./requests";

/** A student's open bills, and which of them are to be paid: all, until the user leaves some out. */
export function useBillChoice(student: GuardianStudent) {
  const [choice, setChoice] = useState<BillLine[]>();
  const read = useQuery({ ...regularBills(student), loginedOnly: true, onSuccess: () => setChoice(undefined) });
  const inquiry = read.data ?? undefined;
  const lines = read.data === undefined ? undefined : rowsIn(inquiry?.bill_items);
  const chosen = choice ?? lines ?? [];
  return {
    read,
    inquiry,
    lines,
    chosen,
    choose: (line: BillLine) => setChoice(toggle(chosen, line)),
    chooseNone: () => setChoice([]),
    ...paymentOf(inquiry ?? { trx_code: "" }, chosen),
  };
}

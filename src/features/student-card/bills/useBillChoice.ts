import { useRef, useState } from "react";
import { useQuery } from "../../../core/queries";
import { useChosen } from "../../../core/useChosen";
import { isChosen } from "../../../helpers/choice";
import { rowsIn } from "../../../helpers/rows";
import type { GuardianStudent } from "../../students";
import { isLocked, paymentOf } from "./lines";
import { type BillLine, type BillPayment, regularBills } from "./requests";

/** A student's open bills, and which of them are to be paid. */
export function useBillChoice(student: GuardianStudent) {
  // After a pull, a payment or a save the next load chooses all, unless a bill is tapped before; a reload that nobody asked
  // for doesn't. What was paid or saved isn't chosen until then.
  const [anew, setAnew] = useState<"pulled" | "settled">();
  const read = useQuery({
    ...regularBills(student),
    loginedOnly: true,
    onSuccess: () => {
      if (anew) chooseAll();
      setAnew(undefined);
    },
  });
  const inquiry = read.data ?? undefined;
  const lines = read.data === undefined ? undefined : rowsIn(inquiry?.bill_items);
  const { chosen: picked, choose, chooseNone, chooseAll } = useChosen(lines ?? []);
  const locked = lines?.filter((line) => inquiry && isLocked(inquiry, line) && !isChosen(picked, line)) ?? [];
  const chosen = anew === "settled" ? [] : [...picked, ...locked];
  const due = paymentOf(inquiry ?? { trx_code: "" }, chosen);
  const latest = useRef(due.payment);
  latest.current = due.payment;
  return {
    read: {
      ...read,
      refetch: () => {
        setAnew((now) => now ?? "pulled");
        return read.refetch();
      },
    },
    inquiry,
    lines,
    chosen,
    choose: (line: BillLine) => {
      setAnew(undefined);
      choose(line);
    },
    /** What was chosen is paid or saved. Whoever has chosen something else meanwhile keeps that. */
    settle: ({ bill_items }: BillPayment) => {
      if (String(bill_items) !== String(latest.current.bill_items)) return;
      chooseNone();
      setAnew("settled");
    },
    ...due,
  };
}

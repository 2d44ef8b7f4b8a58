import { readDateTime } from "../../../helpers/dates";
import { rupiah } from "../../../helpers/money";
import type { Instalment } from "./InstalmentList";
import type { LoanRecord, LoanRepayment } from "./records";
import { dueDates } from "./rules";

/** The bills of a loan or, before there are any, the instalments that are to come. */
export function scheduleOf(loan: LoanRecord, bills: LoanRepayment[]): Instalment[] {
  if (bills.length)
    return bills.map(({ billing_date, total_invoice, payment_date }) => ({
      date: billing_date,
      amount: rupiah(total_invoice),
      paid: !!payment_date,
    }));
  const from = readDateTime(loan.trx_date);
  const fees = rupiah(loan.provision) + rupiah(loan.admin_fee);
  return dueDates(from ?? new Date(), from ? Number(loan.tenure ?? 0) : 0).map((date, index) => ({
    date,
    amount: rupiah(loan.amount_per_tenure) + (index ? 0 : fees),
  }));
}

export const sumOf = (bills: Pick<LoanRepayment, "total_invoice">[]): number =>
  bills.reduce((sum, { total_invoice }) => sum + rupiah(total_invoice), 0);

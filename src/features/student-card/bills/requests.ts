import type { Call } from "../../../core/request";
import type { Pupil } from "../../payment-cart";
import type { Amount, PinCall } from "../../wallet";

type Id = number | string;

/** One school bill of a pupil, open or paid. */
export interface BillLine {
  id: Id;
  type_name: string;
  remarks?: string | null;
  period_name: string;
  period: Id;
  year?: Id;
  /** The last day for the payment, "YYYY-MM-DD". */
  due_date?: string | null;
  /** How much is still unpaid. */
  fee?: Amount;
  mandatory?: number | string;
  /** "dompa" is pocket money, which the school puts on the pupil's card. */
  bill_type?: string;
  /** For a bill that is paid in parts: its whole amount, and how much is paid. */
  bill_amount?: Amount;
  payment_amount?: Amount;
  payment_date?: string;
  /** For a bill that is paid in parts: the pupil and the school. */
  student_nis?: string;
  school_id?: Id;
}

/** A pupil's open bills. `trx_code` is good for one payment of them. */
export interface BillInquiry {
  trx_code: string;
  bill_items?: BillLine[] | null;
  /** The fee for one payment, however many bills it pays. */
  platform_fee?: Amount;
  /** Whether the user has to pay the mandatory bills together with the others. */
  enable_mandatory_items?: number | string;
}

export interface PaidBillList {
  bill_items?: BillLine[] | null;
  student_name?: string;
  student_no?: string;
  school_name?: string;
}

export interface InstallmentInquiry {
  trx_code: string;
  bill_amount: Amount;
  payment_amount: Amount;
  /** How much is still unpaid, and so the most that can be paid. */
  fee: Amount;
  platform_fee?: Amount;
}

const billing = { endpoint: "endpointBilling", method: "post" } as const;

const account = ({ nis, school_id }: Pupil) => ({ account_type: "nis", account_no: nis, school_id });

export const regularBills = (pupil: Pupil): Call<BillInquiry | null> => ({
  ...billing,
  name: "inquiry",
  optional: true,
  url: "bill/inquiry",
  body: account(pupil),
});

export interface BillPayment {
  trx_code: string;
  /** The number of the savings account that pays. */
  payment_account?: string;
  bill_items: Id[];
  base_fee: number;
  platform_fee: number;
  total_fee: number;
}

export const payBills = (payment: BillPayment, pin: string): PinCall => ({
  ...billing,
  name: "pay_bills",
  url: "bill/payment",
  body: { ...payment, payment_method: "eva", pin },
  pays: payment.bill_items,
});

export const installmentBills = ({ nis = "", school_id = "" }: Pupil): Call<BillLine[]> => ({
  name: "bills",
  endpoint: "endpointBilling",
  url: "bill/items",
  params: { payment_type: "installment", school_id, student_nis: nis },
});

export const installmentInquiry = (item_id: Id): Call<InstallmentInquiry | null> => ({
  ...billing,
  name: "installment_inquiry",
  url: "bill/inquiry/installment",
  body: { item_id },
});

export const payInstallment = (bill: Id, trx_code: string, payment_amount: number, pin: string): PinCall => ({
  ...billing,
  name: "pay_installment",
  url: "bill/payment/installment",
  body: { trx_code, payment_amount, pin },
  pays: { bill, amount: payment_amount },
});

export const paidBills = (pupil: Pupil): Call<PaidBillList | null> => ({
  ...billing,
  name: "paid",
  optional: true,
  url: "bill/paid",
  body: account(pupil),
});

import type { Call } from "../../core/request";
import type { CartEntry, Id } from "./records";

const billing = { endpoint: "endpointGuardian", method: "post" } as const;

export const cartList = (): Call<CartEntry[]> => ({
  name: "payment_cart",
  endpoint: "endpointGuardian",
  url: "students/billing/pending/list",
});

/** Whose entry a change concerns: a student's record has both. */
export interface Pupil {
  nis?: string;
  school_id?: Id;
}

const of = ({ nis, school_id }: Pupil) => ({ account_no: nis, school_id });

/** Afterwards the entry holds exactly these bills as its whole ones. */
export const saveBills = (pupil: Pupil, bill_item_ids: Id[]): Call => ({
  ...billing,
  name: "save_bills",
  url: "students/billing/tuition/full/save",
  body: { ...of(pupil), bill_item_ids },
});

/** Saves a part of a bill. The amount that the entry already holds for it takes the bill out. */
export const saveInstallment = (pupil: Pupil, bill_item: Id, amount: number): Call => ({
  ...billing,
  name: "save_installment",
  url: "students/billing/tuition/installment/save",
  body: { ...of(pupil), bill_item, amount },
});

/** Saves what is to be put on the student's card; 0 takes it out. */
export const savePocketMoney = (pupil: Pupil, amount: number): Call => ({
  ...billing,
  name: "save_pocket_money",
  url: "students/billing/stipend/save",
  body: { ...of(pupil), amount },
});

export const deleteEntry = (trx_code: string): Call => ({
  ...billing,
  name: "delete_entry",
  url: "students/billing/delete",
  body: { trx_code },
});

export interface Checkout {
  trx_code: string;
  channel_type: "bank_va" | "qris" | "ewallet";
  /** The provider; for virtual accounts the bank is chosen afterwards. */
  bank_code: string | null;
  phone?: string;
}

/** Makes the entry payable in the chosen way. */
export const checkOut = (checkout: Checkout): Call<CartEntry> => ({
  ...billing,
  name: "checkout",
  url: "students/billing/checkout",
  body: checkout,
});

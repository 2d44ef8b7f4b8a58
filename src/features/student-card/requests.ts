import { type Call, path } from "../../core/request";
import type { FoundStudent, StudentAccount, StudentLink } from "../students";
import type { Amount, MutationEntry, PinCall } from "../wallet";

const guardian = { endpoint: "endpointGuardian" } as const;

type CardKey = Pick<StudentAccount, "account_institution" | "account_no">;

const keyOf = ({ account_institution, account_no }: CardKey) => ({ account_institution, account_no });

/** The account of a pupil's card. `qrcard` is the text in the card's QR code. */
export type CardAccount = Omit<StudentLink, "id" | "decision"> & { qrcard?: string };

export const cardBalance = (card: CardKey): Call<CardAccount | null> => ({
  ...guardian,
  name: "student_balance",
  method: "post",
  url: "students/balance",
  body: keyOf(card),
});

/**
 * The payments to and from a card between two days, "YYYY-MM-DD". They belong to the institution that the user has
 * chosen.
 */
export const cardMutations = (
  body: CardKey & { date_start: string; date_end: string },
  page: number,
): Call<{ items: MutationEntry[]; total_pages: number }> => ({
  ...guardian,
  name: "santri_mutation",
  method: "post",
  url: "students/mutations",
  params: { pagination: true, page, size: 5 },
  body,
});

export type Period = "daily" | "weekly" | "monthly";

/** The limit for spending with a card. The field with the period's name holds the amount. */
export type UsageLimit = { limit_type?: Period | "" | null } & Partial<Record<Period, Amount>>;

export const usageLimit = (card: CardKey): Call<UsageLimit | null> => ({
  ...guardian,
  name: "student_limit",
  optional: true,
  method: "post",
  url: "students/total_limit_debit",
  body: keyOf(card),
});

export const setUsageLimit = (card: CardKey, type: Period, amount: string | number): Call => ({
  ...guardian,
  name: "set_limit",
  method: "patch",
  url: "students/balance/limit",
  body: { ...keyOf(card), type, amount },
});

/** Moves money from the guardian's savings to the pupil's card. */
export const topUp = (card: CardKey, amount: number, pin: string): PinCall => ({
  ...guardian,
  name: "top_up",
  method: "post",
  url: "students/debit",
  body: { ...keyOf(card), type: "pocket", amount, pin },
  pays: { ...keyOf(card), amount },
});

/** Moves money from the pupil's card to the guardian's savings. */
export const withdraw = (card: CardKey, amount: number, pin: string): PinCall => ({
  ...guardian,
  name: "withdrawal",
  method: "post",
  url: "students/credit",
  body: { ...keyOf(card), amount, pin },
  pays: { ...keyOf(card), amount },
});

export const withdrawalFee = (): Call<{ fee?: Amount } | null> => ({
  ...guardian,
  name: "fee",
  optional: true,
  url: "students/credit_fee",
});

/** Whether the school wants its bills to be paid before anybody puts money on a card. */
export const topUpCheck = (school_id?: number): Call<{ status?: number | string | boolean } | null> => ({
  name: "allow_top_up",
  optional: true,
  endpoint: "endpointBilling",
  method: "post",
  url: "bill/allow_deposit_dompa",
  body: { school_id },
});

/**
 * Finds a pupil by any of their numbers: the school's (NIS), the national one (NISN) or the one of their registration
 * (NUP).
 */
export const findByNumber = (school: number | "", number: string): Call<FoundStudent[] | null> => ({
  ...guardian,
  name: "find_student",
  url: path`students/search?internal_app=1&school=${school}&nis=${number}&nisn=${number}&nup=${number}`,
});

export const addStudent = (): Call<{ id?: number | string } | null> => ({
  ...guardian,
  name: "add_guardian",
  method: "post",
  url: "students/add_guardian",
});

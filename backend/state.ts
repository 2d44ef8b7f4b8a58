import type { CashinInvoice } from "../src/features/wallet/records";
import type { LoketTransaction } from "../src/features/wallet/requests";
import { accounts } from "./data/accounts";
import { bills, withOfficePayments } from "./data/bills";
import { openingLedger } from "./data/ledger";
import { links, students } from "./data/students";

/** Without a bill it is about all those that are paid as a whole. */
export interface Inquiry {
  user: number;
  student: number;
  bill?: number;
  paid?: boolean;
}

/** One pupil's entry in a user's cart. */
export interface SavedEntry {
  trx_code: string;
  user: number;
  student: number;
  /** Ids of bills that are to be paid as a whole. */
  full: number[];
  /** Parts of bills, by the bill's id. */
  parts: Map<number, number>;
  /** For the pupil's card. */
  pocket: number;
  /** How it is to be paid, once that was chosen. */
  checkout?: { type: "bank_va" | "ewallet_qris" | "ewallet_apps"; provider: string; until: Date; fee: number };
}

interface StoredFile {
  type: string;
  bytes: ArrayBuffer;
}

/** Everything that requests can change, as it is when the services start. */
const start = () => ({
  accounts: accounts(),
  students: students(),
  links: links(),
  /** Every movement of money; what an account holds follows from it. */
  ledger: withOfficePayments(openingLedger(accounts(), links()), bills(students())),
  bills: bills(students()),
  /** What users were told of bills that they were about to pay, by its code. */
  inquiries: new Map<string, Inquiry>(),
  /** What users mean to pay outside the application. */
  carts: [] as SavedEntry[],
  /** Of the entry that was made last. */
  cartNumber: 0,
  /** Purchases and bill payments, by the code that their movement of money has too. */
  purchases: new Map<string, LoketTransaction>(),
  /** Deposits that were asked for; those by virtual account are listed until they are paid. */
  invoices: [] as { user: number; lists: boolean; invoice: CashinInvoice }[],
  /** Transfers that users say they have made by hand. */
  reports: [] as { user: number; report: CashinInvoice }[],
  /** How often a bank was asked for a number, "<bank>/<number>". */
  bankChecks: new Map<string, number>(),
  /** Whose phone a session belongs to. */
  sessions: new Map<string, number>(),
  /** Ids of read notices, "<user id>/<notice id>". */
  read: new Set<string>(),
  /** Who has taken part in which school activity, "<user id>/<activity id>". */
  checkins: new Map<string, object>(),
  /** Topics about a pupil whose notices a guardian has opened, "<user id>/<student id>/<topic>". */
  readTopics: new Set<string>(),
  /** How much may be spent with a pupil's card, by the student's id. */
  limits: new Map<number, { type: string; amount: number }>(),
  /** The PINs of the students' cards, by the student's id. */
  cardPins: new Map<number, string>(),
  files: new Map<string, StoredFile>(),
  /** What changes were answered, by their sender and key. */
  answers: new Map<string, Promise<Response>>(),
});

export let db = start();

export const resetState = () => {
  db = start();
};

import type { CashinInvoice } from "../src/features/wallet/records";
import type { LoketTransaction } from "../src/features/wallet/requests";
import { accounts } from "./data/accounts";
import { openingLedger } from "./data/ledger";
import { links, students } from "./data/students";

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
  ledger: openingLedger(accounts(), links()),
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
  /** The PINs of the students' cards, by the student's id. */
  cardPins: new Map<number, string>(),
  files: new Map<string, StoredFile>(),
});

export let db = start();

export const resetState = () => {
  db = start();
};

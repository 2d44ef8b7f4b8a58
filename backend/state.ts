import type { AttendanceStatus } from "../src/core/attendance";
import type { GuestVisit, PatrolReport } from "../src/features/duty/gate/records";
import type { QuizAnswer } from "../src/features/quiz/records";
import type { CashinInvoice } from "../src/features/wallet/records";
import type { LoketTransaction } from "../src/features/wallet/requests";
import { accounts } from "./data/accounts";
import { candidates } from "./data/admission";
import { contacts, registrations } from "./data/alumni";
import { bills, withOfficePayments } from "./data/bills";
import { bookLoans } from "./data/books";
import { withGifts } from "./data/campaigns";
import { type LecturerDay, lectureMarks, lectures } from "./data/college";
import { coopMembers, openingLoanBills, openingLoans, type Pocket, withShares } from "./data/cooperative";
import type { MealRecord, RunRecord, WashingRecord } from "./data/dormitoryWork";
import { type EducatorCheckin, materials, type PicketCheck } from "./data/duties";
import { questions } from "./data/experts";
import { letters, relatives } from "./data/family";
import type { Notice } from "./data/institution";
import { leaves } from "./data/leaves";
import { openingLedger } from "./data/ledger";
import { recitations } from "./data/recitation";
import { records } from "./data/records";
import { participants, schoolEvents } from "./data/schoolEvents";
import { openingScores } from "./data/scores";
import { applications } from "./data/staff";
import { links, students } from "./data/students";
import { workdays } from "./data/workdays";

/** A customer or a bill that was looked up at the counter; a power token is told once it is paid and made. */
export interface LookUp extends LoketTransaction {
  token?: string;
}

/** What somebody has bought or paid there, and how often its receipt was asked for. */
export interface Purchase extends LookUp {
  user: number;
  asked: number;
}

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

/** A user's answers to one exam. */
export interface HandIn {
  user: number;
  exam: number;
  created_on: string;
  answers: QuizAnswer[];
}

/** A pupil's entry for one lesson of one day. */
export interface Mark {
  /** Its number in the timetable. */
  lesson: number;
  /** "YYYY-MM-DD". */
  date: string;
  student: number;
  status: AttendanceStatus;
  perform?: "active" | "passive";
  notes?: string;
}

/** What was written about one lesson, or one meeting of a programme. */
export interface Journal {
  id: number;
  /** Its number in the timetable. */
  lesson: number;
  date: string;
  user: number;
  written: object;
}

/** A pupil who was seen at a gate. */
export interface Passage {
  id: number;
  /** The id of the phone there. */
  station: number;
  student: number;
  date: string;
  status: string;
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
  ledger: withShares(withGifts(withOfficePayments(openingLedger(accounts(), links()), bills(students())))),
  /** Of the cooperative, with those whom no account has claimed yet. */
  coopMembers: coopMembers(accounts()),
  coopPockets: [] as Pocket[],
  loans: openingLoans(),
  /** Instalments that were billed. */
  loanBills: openingLoanBills(),
  bills: bills(students()),
  /** What users were told of bills that they were about to pay, by its code. */
  inquiries: new Map<string, Inquiry>(),
  /** What users mean to pay outside the application. */
  carts: [] as SavedEntry[],
  /** Of the entry that was made last. */
  cartNumber: 0,
  /** Purchases and bill payments, by the code that their movement of money has too. */
  purchases: new Map<string, Purchase>(),
  /** Bills and customers that were looked up at the counter, by code, and which of them were paid. */
  lookUps: new Map<string, LookUp>(),
  paidLookUps: new Set<string>(),
  /** "<service>/<number>". */
  paidBills: new Set<string>(),
  /** Deposits that were asked for; those by virtual account are listed until they are paid. */
  invoices: [] as { user: number; lists: boolean; invoice: CashinInvoice }[],
  /** Transfers that users say they have made by hand. */
  reports: [] as { user: number; report: CashinInvoice }[],
  /** How often a bank was asked for a number, "<bank>/<number>". */
  bankChecks: new Map<string, number>(),
  /** Whose phone a session belongs to. */
  sessions: new Map<string, number>(),
  /** What users were told since the start, the latest first. */
  notices: [] as Notice[],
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
  /** What staff have written about pupils, the latest first. */
  records: records(),
  /** Exams that were answered, the latest first. */
  handIns: [] as HandIn[],
  /** What teachers have written about the pupils' results. */
  scores: openingScores(),
  /** How pupils were marked in lessons; whoever isn't here was there. */
  attendance: [] as Mark[],
  journals: [] as Journal[],
  /** What is held besides lessons, and who takes part. */
  events: schoolEvents(),
  participants: participants(schoolEvents(), students()),
  /** The latest first. */
  passages: [] as Passage[],
  /** What picket officers have seen, the latest first. */
  checks: [] as PicketCheck[],
  /** Who was there to teach. */
  educators: [] as EducatorCheckin[],
  /** What programmes teach. */
  materials: materials(),
  lectures: lectures(),
  lectureMarks: lectureMarks(),
  lecturerDays: [] as LecturerDay[],
  /** Who has asked to be a lecturer. */
  lecturerWishes: new Set<number>(),
  /** Each by its day; of runs and washings the latest first. */
  meals: [] as MealRecord[],
  runs: [] as RunRecord[],
  washings: [] as WashingRecord[],
  /** What is written at the gate, the latest first, and the id of the last entry. */
  visits: [] as GuestVisit[],
  patrols: [] as PatrolReport[],
  gateNumber: 0,
  recitations: recitations(),
  relatives: relatives(),
  /** From guardians to the school, the latest first. */
  letters: letters(),
  /** Who works where, and who has asked to. */
  applications: applications(),
  /** When staff have worked, and when they wish to stay away; the latest first. */
  workdays: workdays(),
  leaves: leaves(),
  /** Of the leave that was written last. */
  leaveNumber: 1,
  /** Books that somebody has borrowed, the latest first. */
  bookLoans: bookLoans(),
  /** To an ustadz, the latest first. */
  questions: questions(),
  /** Whom families wish to send to a school. */
  candidates: candidates(),
  /** Who has asked to be recorded as a former pupil, and who of them knows whom. */
  alumni: registrations(),
  alumniContacts: contacts(),
  /** What happens once an admission's virtual account is paid, by its number. */
  admissionOrders: new Map<string, () => void>(),
  files: new Map<string, StoredFile>(),
  /** What changes were answered, by their sender and key. */
  answers: new Map<string, Promise<Response>>(),
});

export let db = start();

/** For a row that is added to these: one more than the highest. */
export const newId = (rows: { id: number }[], first = 1) => Math.max(first - 1, ...rows.map(({ id }) => id)) + 1;

export const resetState = () => {
  db = start();
};

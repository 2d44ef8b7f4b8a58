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

/** A customer or a bill that a user has looked up at the counter ("loket"), in order to pay next. */
export interface LookUp extends LoketTransaction {
  /** The code of prepaid electricity, which the user gets once the provider has carried out the purchase. */
  token?: string;
}

/** Something that a user has bought or paid at the counter. */
export interface Purchase extends LookUp {
  user: number;
  /** How often the application has asked for the receipt. */
  asked: number;
}

/** Bills that a user has looked up in order to pay. */
export interface Inquiry {
  user: number;
  student: number;
  /** The one bill, if it is paid in parts. Otherwise the user chooses from all bills that are paid as a whole. */
  bill?: number;
  paid?: boolean;
}

/** What a user has put into the cart for one pupil. */
export interface SavedEntry {
  trx_code: string;
  user: number;
  student: number;
  /** Ids of the bills that the user pays as a whole. */
  full: number[];
  /** Amounts of the bills that the user pays in parts, by the bill's id. */
  parts: Map<number, number>;
  /** Pocket money for the pupil's card. */
  pocket: number;
  /** How the user pays, once they have chosen a way. */
  checkout?: { type: "bank_va" | "ewallet_qris" | "ewallet_apps"; provider: string; until: Date; fee: number };
}

/** A user's answers to one exam. */
export interface HandIn {
  user: number;
  exam: number;
  created_on: string;
  answers: QuizAnswer[];
}

/** How a pupil was marked in a lesson, or in a programme's meeting, on one day. */
export interface Mark {
  /** The id of the lesson or meeting in the timetable. */
  lesson: number;
  /** "YYYY-MM-DD". */
  date: string;
  student: number;
  status: AttendanceStatus;
  perform?: "active" | "passive";
  notes?: string;
}

/** What a teacher or a tutor has written about a lesson, or a programme's meeting, on one day. */
export interface Journal {
  id: number;
  /** The id of the lesson or meeting in the timetable. */
  lesson: number;
  date: string;
  user: number;
  written: object;
}

/** A pupil who has passed a gate. */
export interface Passage {
  id: number;
  /** The id of the phone at the gate. */
  station: number;
  student: number;
  date: string;
  status: string;
}

interface StoredFile {
  type: string;
  bytes: ArrayBuffer;
}

/** All data that requests can change, as it is when the services start. */
const initialState = () => ({
  accounts: accounts(),
  students: students(),
  links: links(),
  /** Every movement of money. An account's balance is the sum of its movements. */
  ledger: withShares(withGifts(withOfficePayments(openingLedger(accounts(), links()), bills(students())))),
  /** The cooperative's members, also those who don't use the application yet. */
  coopMembers: coopMembers(accounts()),
  coopPockets: [] as Pocket[],
  loans: openingLoans(),
  /** Bills for the instalments of loans. */
  loanBills: openingLoanBills(),
  bills: bills(students()),
  /** Bills that users have looked up in order to pay, by the code that the payment has to name. */
  inquiries: new Map<string, Inquiry>(),
  /** What users have put into their carts, to pay outside the application. */
  carts: [] as SavedEntry[],
  /** The number of the newest entry in any cart. */
  cartNumber: 0,
  /** What users have bought or paid at the counter, by the code of its movement of money in the ledger. */
  purchases: new Map<string, Purchase>(),
  /** What users have looked up at the counter, by its code, and the codes of those that were paid. */
  lookUps: new Map<string, LookUp>(),
  paidLookUps: new Set<string>(),
  /** Bills that were paid at the counter: "<kind of bill>/<customer number>". */
  paidBills: new Set<string>(),
  /**
   * Deposits into savings that wait for a payment from outside. `lists` is true for virtual accounts, which users find
   * in a list.
   */
  invoices: [] as { user: number; lists: boolean; invoice: CashinInvoice }[],
  /** Deposits that users have made by bank transfer, and reported afterwards. */
  reports: [] as { user: number; report: CashinInvoice }[],
  /** How often a bank account was looked up, by "<bank>/<account number>". */
  bankChecks: new Map<string, number>(),
  /** The account that each session belongs to. */
  sessions: new Map<string, number>(),
  /** Notices that were sent since the services have started, the latest first. */
  notices: [] as Notice[],
  /** Notices that were read: "<user id>/<notice id>". */
  read: new Set<string>(),
  /** Check-ins of parents at the schools' activities, by "<user id>/<activity id>". */
  checkins: new Map<string, object>(),
  /** Topics, such as "student_permit", that a guardian has opened for a pupil: "<user id>/<student id>/<topic>". */
  readTopics: new Set<string>(),
  /** How much may be spent with a pupil's card, by the pupil's id. */
  limits: new Map<number, { type: string; amount: number }>(),
  /** The PINs of pupils' cards, by the pupil's id. */
  cardPins: new Map<number, string>(),
  /** Records that staff have written about pupils, such as permits and illnesses, the latest first. */
  records: records(),
  /** Answers to exams, the latest first. */
  handIns: [] as HandIn[],
  /** The pupils' scores, and what teachers have written about them. */
  scores: openingScores(),
  /** How pupils were marked in lessons and in the meetings of programmes. */
  attendance: [] as Mark[],
  journals: [] as Journal[],
  /** Activities besides lessons, such as morning assemblies, and the pupils who take part. */
  events: schoolEvents(),
  participants: participants(schoolEvents(), students()),
  /** Pupils who have passed a gate, the latest first. */
  passages: [] as Passage[],
  /** What picket officers have written about lessons and meetings, the latest first. */
  checks: [] as PicketCheck[],
  /** Check-ins of teachers and tutors at their own lessons and meetings. */
  educators: [] as EducatorCheckin[],
  /** What tutors teach in their programmes. */
  materials: materials(),
  lectures: lectures(),
  lectureMarks: lectureMarks(),
  lecturerDays: [] as LecturerDay[],
  /** Ids of the users who have asked to be a lecturer. */
  lecturerWishes: new Set<number>(),
  /**
   * What staff of the dormitories have recorded: meals, drives and laundry. Drives and laundry have the latest first.
   */
  meals: [] as MealRecord[],
  runs: [] as RunRecord[],
  washings: [] as WashingRecord[],
  /** The security officers' books about visitors and rounds, the latest entry first, and the id of the newest entry. */
  visits: [] as GuestVisit[],
  patrols: [] as PatrolReport[],
  gateNumber: 0,
  recitations: recitations(),
  relatives: relatives(),
  /** Letters from guardians to the school, the latest first. */
  letters: letters(),
  /** Users who have applied for a role, and what the administrators have decided. */
  applications: applications(),
  /** When staff have worked, and when they have asked for leave, the latest first. */
  workdays: workdays(accounts()),
  leaves: leaves(),
  /** The id of the newest leave. */
  leaveNumber: 1,
  /** Books on loan, the latest first. */
  bookLoans: bookLoans(),
  /** Questions to an ustadz, the latest first. */
  questions: questions(),
  /** Children whom families have registered for admission to a school. */
  candidates: candidates(),
  /** Users who have asked to be recorded as former pupils, and the contacts between them. */
  alumni: registrations(),
  alumniContacts: contacts(),
  /** What to do when an admission's virtual account is paid, by the account's number. */
  admissionOrders: new Map<string, () => void>(),
  files: new Map<string, StoredFile>(),
  /** Replies to changes, by "<user id> <request's key>", for requests that are repeated. */
  answers: new Map<string, Promise<Response>>(),
});

export let db = initialState();

/** The id of a new row: one more than the highest id in `rows`, and at least `first`. */
export const newId = (rows: { id: number }[], first = 1) => Math.max(first - 1, ...rows.map(({ id }) => id)) + 1;

export const resetState = () => {
  db = initialState();
};

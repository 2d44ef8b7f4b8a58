import { formatDateTime, monthsArr } from "../../src/helpers/dates";
import { type Entry, OUTSIDE, record } from "./ledger";

/** Something that a pupil's family owes the school. What is paid of it follows from the ledger. */
export interface Bill {
  id: number;
  student: number;
  type_name: string;
  remarks: string;
  /** Of a monthly bill; others are for the whole year. */
  month?: number;
  year: number;
  due_date?: string;
  amount: number;
  /** It can be paid in parts. */
  installment?: boolean;
  mandatory?: boolean;
  /** Its money goes on to the pupil's card. */
  dompa?: boolean;
  /** What the family has paid at the school's office. */
  office?: number;
}

/** The school's own account. */
export const SCHOOL = "sekolah";

type Row = Pick<Bill, "type_name" | "amount"> & Partial<Bill>;

const small: Row[] = [
  { type_name: "Syahriah", amount: 25_000, remarks: "Termasuk makan siang" },
  { type_name: "Kebersihan", amount: 5000, due_date: "" },
  { type_name: "Uang Gedung", amount: 30_000, installment: true, office: 5000 },
  { type_name: "Daftar Ulang", amount: 150_000, month: undefined, office: 150_000 },
];

const usual: Row[] = [
  { type_name: "Syahriah", amount: 350_000, mandatory: true },
  { type_name: "Uang Saku", amount: 100_000, dompa: true, remarks: "Masuk ke kartu santri" },
  { type_name: "Uang Gedung", amount: 2_000_000, installment: true, office: 500_000 },
  { type_name: "Seragam", amount: 275_000, installment: true },
  { type_name: "Daftar Ulang", amount: 150_000, month: undefined, office: 150_000 },
];

/** The pupils with the small bills. */
const few = [63, 128];

/** What every pupil has to pay, or had to. */
export function bills(students: { id: number }[]): Bill[] {
  const now = new Date();
  const monthEnd = new Date(now.getFullYear(), now.getMonth() + 1, 0);
  return students.flatMap(({ id: student }) =>
    (few.includes(student) ? small : usual).map((row, place) => ({
      id: student * 10 + place + 1,
      student,
      remarks: "",
      month: row.installment ? undefined : now.getMonth() + 1,
      year: now.getFullYear(),
      due_date: formatDateTime(monthEnd, "YYYY-MM-DD"),
      ...row,
    })),
  );
}

/** Adds what was paid at the office to the ledger. */
export function withOfficePayments(ledger: Entry[], bills: Bill[]): Entry[] {
  const lastMonth = new Date();
  lastMonth.setMonth(lastMonth.getMonth() - 1, 10);
  for (const { id, office: amount, type_name: remarks } of bills)
    if (amount) record(ledger, { from: OUTSIDE, to: SCHOOL, amount, remarks, bills: [{ id, amount }] }, lastMonth);
  return ledger;
}

/** How much of a bill was paid, and when last. */
export function paidOf(ledger: Entry[], { id }: Pick<Bill, "id">) {
  const payments = ledger.filter(({ bills }) => bills?.some((one) => one.id === id));
  const parts = payments.flatMap(({ bills = [] }) => bills.filter((one) => one.id === id));
  return { amount: parts.reduce((sum, { amount }) => sum + amount, 0), on: payments.at(-1)?.created_on };
}

/** The month of a monthly bill, by its name. */
export const periodOf = ({ month, year }: Bill) =>
  month ? { period_name: "BULANAN", period: monthsArr[month], year } : { period_name: "tahunan", period: 1, year };

import { formatDateTime, monthsArr } from "../../src/helpers/dates";
import { type Entry, OUTSIDE, record } from "./ledger";

/** A bill from the school to a pupil's family. How much of it is paid follows from the ledger. */
export interface Bill {
  id: number;
  student: number;
  type_name: string;
  remarks: string;
  /** From 1 to 12 for a monthly bill. Without a month the bill is for the whole year. */
  month?: number;
  year: number;
  due_date?: string;
  amount: number;
  /** Whether the family can pay in parts. */
  installment?: boolean;
  mandatory?: boolean;
  /** Whether the school passes the money on to the pupil's card ("dompa"). */
  dompa?: boolean;
  /** How much the family has paid at the school's office. */
  office?: number;
}

/** The school's account in the ledger. */
export const SCHOOL = "sekolah";

type Row = Pick<Bill, "type_name" | "amount"> & Partial<Bill>;

const smallBills: Row[] = [
  { type_name: "Syahriah", amount: 25_000, remarks: "Termasuk makan siang" },
  { type_name: "Kebersihan", amount: 5000, due_date: "" },
  { type_name: "Uang Gedung", amount: 30_000, installment: true, office: 5000 },
  { type_name: "Daftar Ulang", amount: 150_000, month: undefined, office: 150_000 },
];

const usualBills: Row[] = [
  { type_name: "Syahriah", amount: 350_000, mandatory: true },
  { type_name: "Uang Saku", amount: 100_000, dompa: true, remarks: "Masuk ke kartu santri" },
  { type_name: "Uang Gedung", amount: 2_000_000, installment: true, office: 500_000 },
  { type_name: "Seragam", amount: 275_000, installment: true },
  { type_name: "Daftar Ulang", amount: 150_000, month: undefined, office: 150_000 },
];

const pupilsWithSmallBills = [63, 128];

/** Every pupil's bills of this month and this year, also those that are paid. */
export function bills(students: { id: number }[]): Bill[] {
  const now = new Date();
  const monthEnd = new Date(now.getFullYear(), now.getMonth() + 1, 0);
  return students.flatMap(({ id: student }) =>
    (pupilsWithSmallBills.includes(student) ? smallBills : usualBills).map((row, place) => ({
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

/** Adds to the ledger what families have paid at the school's office. */
export function withOfficePayments(ledger: Entry[], bills: Bill[]): Entry[] {
  const lastMonth = new Date();
  lastMonth.setMonth(lastMonth.getMonth() - 1, 10);
  for (const { id, office: amount, type_name: remarks } of bills)
    if (amount) record(ledger, { from: OUTSIDE, to: SCHOOL, amount, remarks, bills: [{ id, amount }] }, lastMonth);
  return ledger;
}

/** How much of a bill is paid, and when the last payment was made. */
export function paidOf(ledger: Entry[], { id }: Pick<Bill, "id">) {
  const payments = ledger.filter(({ bills }) => bills?.some((one) => one.id === id));
  const parts = payments.flatMap(({ bills = [] }) => bills.filter((one) => one.id === id));
  return { amount: parts.reduce((sum, { amount }) => sum + amount, 0), on: payments.at(-1)?.created_on };
}

/** The month or the year of a bill, in the fields of the billing service. */
export const periodOf = ({ month, year }: Bill) =>
  month ? { period_name: "BULANAN", period: monthsArr[month], year } : { period_name: "tahunan", period: 1, year };

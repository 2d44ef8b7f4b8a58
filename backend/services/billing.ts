import { Hono } from "hono";
import { body, ok, refuse } from "../answers";
import { type Bill, paidOf, periodOf, SCHOOL } from "../data/bills";
import { cardAccount, record } from "../data/ledger";
import { pay } from "../pay";
import { signedIn } from "../session";
import { db, type Inquiry } from "../state";

const FEE = 1500;
const PART_FEE = 2500;

/** The pupil with this number (NIS) at this school. Whoever knows both may pay for the pupil. */
export const pupilOf = (nis: unknown, school_id: unknown) =>
  db.students.find((one) => one.nis === String(nis) && one.school_id === Number(school_id)) ??
  refuse("Santri tidak ditemukan.");

export const restOf = (bill: Bill) => bill.amount - paidOf(db.ledger, bill).amount;

const owedBy = (student: number, kind: "whole" | "parts") =>
  db.bills.filter((bill) => bill.student === student && !!bill.installment === (kind === "parts") && restOf(bill) > 0);

/** Passes money on from the school to the pupil's card, if the family has paid it for a bill of the kind "dompa". */
export function passOn(parts: { id: number; amount: number }[]): void {
  for (const { id, amount } of parts) {
    const bill = db.bills.find((one) => one.id === id);
    if (bill?.dompa)
      record(db.ledger, { from: SCHOOL, to: cardAccount(bill.student), amount, remarks: bill.type_name });
  }
}

/** Stores what a user has looked up in order to pay, and returns the code that the payment has to name. */
export function inquire(inquiry: Inquiry): string {
  const trx_code = `TAG${String(db.inquiries.size + 1).padStart(6, "0")}`;
  db.inquiries.set(trx_code, inquiry);
  return trx_code;
}

/** What a user has looked up under this code. It can be paid only once. */
function inquiryOf(user: number, trx_code: unknown): Inquiry {
  const inquiry = db.inquiries.get(String(trx_code));
  if (inquiry?.user !== user) refuse("Tagihan tidak ditemukan.");
  if (inquiry.paid) refuse("Tagihan ini sudah dibayar.");
  return inquiry;
}

/** The real service sends some amounts as texts. Here those of every other bill are texts. */
const mixed = (bill: Bill, amount: number) => (bill.id % 2 ? String(amount) : amount);

const commonFields = (bill: Bill) => {
  const { id, type_name, remarks, due_date } = bill;
  return { id, type_name, remarks, due_date, ...periodOf(bill) };
};

const partFields = (bill: Bill) => ({
  bill_amount: bill.amount,
  payment_amount: mixed(bill, paidOf(db.ledger, bill).amount),
  fee: mixed(bill, restOf(bill)),
});

/** The billing service: what families owe the school, and payments from their savings. */
export const billing = new Hono()
  .post("/bill/allow_deposit_dompa", async (c) => {
    signedIn(c);
    // True if mandatory bills have to be paid before pocket money. The primary school doesn't ask for that.
    return ok(c, { status: Number((await body(c)).school_id) !== 1 });
  })
  .post("/bill/inquiry", async (c) => {
    const { id: user } = signedIn(c);
    const { account_no, school_id } = await body(c);
    const { id: student } = pupilOf(account_no, school_id);
    return ok(c, {
      trx_code: inquire({ user, student }),
      platform_fee: FEE,
      enable_mandatory_items: "1",
      bill_items: owedBy(student, "whole").map((bill) => ({
        ...commonFields(bill),
        fee: mixed(bill, restOf(bill)),
        mandatory: bill.mandatory ? 1 : 0,
        bill_type: bill.dompa ? "dompa" : "school",
      })),
    });
  })
  .post("/bill/payment", async (c) => {
    const account = signedIn(c);
    const { trx_code, pin, payment_account, bill_items, base_fee, platform_fee, total_fee } = await body(c);
    const inquiry = inquiryOf(account.id, trx_code);
    const owed = owedBy(inquiry.student, "whole");
    const chosen = [bill_items]
      .flat()
      .map((id) => owed.find((bill) => bill.id === id) ?? refuse("Tagihan sudah dibayar."));
    if (owed.some((bill) => bill.mandatory && !chosen.includes(bill))) refuse("Tagihan wajib harus ikut dibayar.");
    const parts = chosen.map((bill) => ({ id: bill.id, amount: restOf(bill) }));
    const amount = parts.reduce((sum, part) => sum + part.amount, 0);
    const agrees = base_fee === amount && platform_fee === FEE && total_fee === amount + FEE;
    if (!agrees || payment_account !== account.eva) refuse("Rincian pembayaran tidak sesuai dengan tagihan.");
    pay(account, pin, {
      to: SCHOOL,
      amount,
      fee: FEE,
      bills: parts,
      remarks: chosen.map(({ type_name }) => type_name).join(", "),
    });
    passOn(parts);
    inquiry.paid = true;
    return ok(c);
  })
  .get("/bill/items", (c) => {
    signedIn(c);
    const { student_nis, school_id } = c.req.query();
    const { id, nis } = pupilOf(student_nis, school_id);
    const about = { student_nis: nis, school_id: Number(school_id) };
    return ok(
      c,
      owedBy(id, "parts").map((bill) => ({ ...commonFields(bill), ...partFields(bill), ...about })),
    );
  })
  .post("/bill/inquiry/installment", async (c) => {
    const { id: user } = signedIn(c);
    const { item_id } = await body(c);
    const bill = db.bills.find((one) => one.id === item_id && one.installment) ?? refuse("Tagihan tidak ditemukan.");
    if (restOf(bill) <= 0) refuse("Tagihan ini sudah lunas.");
    const trx_code = inquire({ user, student: bill.student, bill: bill.id });
    return ok(c, { ...partFields(bill), platform_fee: PART_FEE, trx_code });
  })
  .post("/bill/payment/installment", async (c) => {
    const account = signedIn(c);
    const { trx_code, payment_amount, pin } = await body(c);
    const inquiry = inquiryOf(account.id, trx_code);
    const bill = db.bills.find(({ id }) => id === inquiry.bill) ?? refuse("Tagihan tidak ditemukan.");
    const amount = Number(payment_amount);
    if (amount > restOf(bill)) refuse("Nominal melebihi sisa tagihan.");
    pay(account, pin, {
      to: SCHOOL,
      amount,
      fee: PART_FEE,
      remarks: `Cicilan ${bill.type_name}`,
      bills: [{ id: bill.id, amount }],
    });
    inquiry.paid = true;
    return ok(c);
  })
  .post("/bill/paid", async (c) => {
    signedIn(c);
    const { account_no, school_id } = await body(c);
    const { id, name, nis, school_name } = pupilOf(account_no, school_id);
    const paid = db.bills.filter((bill) => bill.student === id && restOf(bill) <= 0);
    return ok(c, {
      student_name: name,
      student_no: nis,
      school_name,
      bill_items: paid
        .map((bill) => {
          const { amount, on } = paidOf(db.ledger, bill);
          return { ...commonFields(bill), payment_amount: mixed(bill, amount), payment_date: on };
        })
        .sort((a, b) => (b.payment_date ?? "").localeCompare(a.payment_date ?? "")),
    });
  });

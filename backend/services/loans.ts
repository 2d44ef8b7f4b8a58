/*
 * Carries a cooperative loan from request to repayment. Members apply in the routes, which leave a
 * loan waiting in `db.loans`; approveLoans, billLoans and payLoanBills then stand in for what
 * happens outside the application, and work in that order. Approval raises the member's used
 * credit, and paying a bill lowers it again. The routes find the member through borrower, so a
 * user sees and changes only loans and bills of their own membership.
 */
import { Hono } from "hono";
import type { LoanRecord, LoanSettings } from "../../src/features/cooperative/loan/records";
import { estimate } from "../../src/features/cooperative/loan/rules";
import { formatDateTime } from "../../src/helpers/dates";
import { body, ok, page, refuse } from "../answers";
import { DAY, now } from "../clock";
import type { Account } from "../data/accounts";
import { channels } from "../data/channels";
import { OUTSIDE, record } from "../data/ledger";
import { checkPin, signedIn } from "../session";
import { db } from "../state";
import { membersOf } from "./cooperative";

/**
 * The ids are `first` plus the tenure, so 10 gives 11 to 16 and 20 gives 21 to 26. The ranges must
 * not overlap, because apply looks for an id across all products.
 */
const rates = (first: number, loan_name: string, margin: string) =>
  [1, 2, 3, 4, 5, 6].map((tenure) => ({ id: first + tenure, tenure, margin, admin_fee: "0.5", loan_name }));

const settings: LoanSettings = {
  products: [
    { id: 1, code: "qardh", rates: rates(10, "qardh tanpa margin", "0") },
    { id: 2, code: "murabahah", rates: rates(20, "murabahah ringan", "1.25") },
  ],
  provision: { type: "percentage", value: "1" },
};

/** The user's first membership, to which all their loans belong. Only for approved members. */
function borrower(account: Account, member_id?: string) {
  const [member] = membersOf(account);
  // Also catches an account without any membership, for which `member` is undefined.
  if (member?.status !== "approved") return refuse("Anda belum menjadi anggota koperasi.", 403);
  if (member_id && Number(member_id) !== member.id) refuse("Anggota tidak ditemukan.", 404);
  return member;
}

const merchants = [
  { id: 1, name: "toko sendang", branch_name: "Toko Sendang Cabang Lembahjati", type: "offline" },
  { id: 2, name: "Pasar Daring Vanora", type: "online" },
];

function ownLoan(account: Account, isAsked: (loan: LoanRecord) => boolean): LoanRecord {
  const { id } = borrower(account);
  // A loan of another member gets the same answer as one that does not exist.
  return db.loans.find((loan) => loan.member_id === id && isAsked(loan)) ?? refuse("Pinjaman tidak ditemukan.", 404);
}

/**
 * What the routes pass on from a request. They have already turned the amount into a number,
 * possibly NaN; apply checks the rest.
 */
interface Wish {
  loan_tenure_id?: unknown;
  amount: number;
  reason?: unknown;
  pin?: unknown;
}

function apply(account: Account, { loan_tenure_id, amount, reason, pin }: Wish, trx_type: LoanRecord["trx_type"]) {
  const member = borrower(account);
  // The PIN is checked before tenure and amount, so nothing about the credit limit is answered
  // without it.
  checkPin(account, pin);
  const rate = settings.products.flatMap(({ rates = [] }) => rates).find(({ id }) => id === loan_tenure_id);
  if (!rate) return refuse("Tenor pinjaman tidak tersedia.");
  // A missing limit counts as 0 and so allows no loan. The used credit grows in approveLoans, not
  // when a loan is requested.
  const left = Number(member.credit_line ?? 0) - Number(member.credit_usage ?? 0);
  // The integer test refuses NaN and fractions. An amount equal to what is left is still allowed.
  if (!Number.isSafeInteger(amount) || amount <= 0 || amount > left) refuse("Jumlah pinjaman melebihi limit Anda.");
  // Two waiting loans are allowed, and a third is refused. Approved loans do not count.
  if (db.loans.filter(({ member_id, status }) => member_id === member.id && status === "waiting").length > 1)
    refuse("Anda telah mengajukan 2 pinjaman.");
  const { admin, provision, interest } = estimate(amount, rate.tenure, rate, settings.provision);
  // Loan 7 gets the code PJM00007. Ids and codes stay unique as long as no loan is removed from
  // the list.
  const id = db.loans.length + 1;
  const loan: LoanRecord = {
    id,
    member_id: member.id,
    trx_code: `PJM${String(id).padStart(5, "0")}`,
    trx_type,
    trx_date: now(),
    amount,
    reason: String(reason ?? ""),
    selfpickup: null,
    status: "waiting",
    loan_name: rate.loan_name,
    tenure: rate.tenure,
    amount_per_tenure: Math.round((amount + interest) / rate.tenure),
    provision,
    admin_fee: admin,
  };
  db.loans.unshift(loan);
  // This is the stored record itself, not a copy, which lets the purchase route add a product link
  // to it afterwards.
  return loan;
}

/**
 * Approves every loan that waits, as the cooperative's officers do. Loans in cash are paid into the member's savings.
 */
export function approveLoans(): void {
  for (const loan of db.loans)
    if (loan.status === "waiting") {
      const amount = Number(loan.amount);
      const member = db.coopMembers.find(({ id }) => id === loan.member_id);
      const to = db.accounts.find(({ id }) => id === member?.user)?.eva;
      // With the new status a second call passes over this loan, so the credit is not charged and
      // the cash not paid out twice.
      loan.status = "approved";
      if (member) member.credit_usage = Number(member.credit_usage ?? 0) + amount;
      // Loans for a purchase raise the used credit but bring no money into the savings.
      if (to && loan.trx_type === "cashout")
        record(db.ledger, { from: OUTSIDE, to, amount, remarks: "Pencairan pinjaman" });
    }
}

function billsOf(account: Account) {
  const { id } = borrower(account);
  return db.loanBills.filter(({ member_id }) => member_id === id);
}

/** Bills the first instalment of every approved loan, or only of the loans of one type. */
export function billLoans(type?: LoanRecord["trx_type"]): void {
  for (const { id, status, member_id, trx_type, loan_name, tenure = 0, ...loan } of db.loans) {
    // A loan that has a bill is skipped, so repeated calls never bill it twice. It also means that
    // no second instalment follows.
    if (status !== "approved" || (type && trx_type !== type) || db.loanBills.some((bill) => bill.loan === id)) continue;
    // An instalment of 350,000 with a provision of 10,000 and a fee of 5,000 makes 365,000.
    // Missing parts count as 0.
    const total_invoice = [loan.amount_per_tenure, loan.provision, loan.admin_fee].reduce<number>(
      (sum, part) => sum + Number(part ?? 0),
      0,
    );
    const billing_date = formatDateTime(new Date(), "YYYY-MM-DD");
    const bill = { member_id, trx_type, loan_name, tenure, total_invoice, billing_date, due_date: billing_date };
    // Bill ids begin at 5000 and loan ids at 1. The details route accepts either and looks among
    // the bills first, so the two ranges must stay apart.
    db.loanBills.push({ ...bill, id: 5000 + db.loanBills.length, loan: id, seq: 1, payment_date: null });
  }
}

/** Pays all open bills, as members do outside the application. That lowers what they still owe. */
export function payLoanBills(): void {
  for (const bill of db.loanBills) {
    if (bill.payment_date) continue;
    Object.assign(bill, { payment_date: now(), payment_method: "qris" });
    const loan = db.loans.find(({ id }) => id === bill.loan);
    const member = db.coopMembers.find(({ id }) => id === bill.member_id);
    // Only the share of the borrowed amount is given back, without interest or fees: 1,000,000
    // over 3 months frees 333,333 for each bill.
    if (loan && member)
      member.credit_usage = Number(member.credit_usage) - Math.round(Number(loan.amount) / Number(loan.tenure));
  }
}

/** A part of the cooperative's service: loans to members. */
export const loans = new Hono()
  .get("/loan/products/settings", (c) => ok(c, settings))
  .get("/loan/account/quality", (c) => {
    borrower(signedIn(c));
    return ok(c, { label: "Lancar" });
  })
  .get("/loan/member/list", (c) => {
    const { id } = borrower(signedIn(c));
    const { member_cif, status, is_paid, ...query } = c.req.query();
    if (member_cif !== `C${id}`) refuse("Anggota tidak ditemukan.", 404);
    // Each filter applies only when it is given. For `is_paid`, "1" asks for paid loans and
    // another value, such as "0", for unpaid ones.
    const found = db.loans.filter(
      (loan) =>
        loan.member_id === id && (!status || loan.status === status) && (!is_paid || !!loan.paid === (is_paid === "1")),
    );
    return ok(c, page(found, query));
  })
  .get("/loan/merchant/list", (c) => ok(c, page(merchants, c.req.query())))
  .get("/loan/product/categories", (c) =>
    ok(
      c,
      ["elektronik", "perabot rumah", "alat sekolah"].map((name, index) => ({ id: index + 1, name })),
    ),
  )
  .get("/loan/member/details", (c) => {
    borrower(signedIn(c), c.req.query("member_id"));
    const asked = Number(c.req.query("id"));
    // The request may name a bill of the loan in place of the loan itself.
    const wanted = db.loanBills.find(({ id }) => id === asked)?.loan ?? asked;
    // Ownership is checked on the loan that was found, so the id of another member's bill leads to
    // a refusal as well.
    const loan = ownLoan(signedIn(c), ({ id }) => id === wanted);
    return ok(c, loan);
  })
  .post("/loan/account/payment/history", (c) => {
    // The filters come from the query string, although this is a POST request.
    const { trx_code, member_id, ...query } = c.req.query();
    borrower(signedIn(c), member_id);
    const code = (loan: number) => db.loans.find(({ id }) => id === loan)?.trx_code;
    const bills = billsOf(signedIn(c)).filter(({ loan }) => !trx_code || code(loan) === trx_code);
    return ok(c, page(bills, query));
  })
  .post("/loan/account/payment/inquiry", (c) =>
    ok(
      c,
      billsOf(signedIn(c)).filter(({ payment_date }) => !payment_date),
    ),
  )
  .get("/source_of_fund", (c) => ok(c, channels))
  .post("/loan/account/payment", async (c) => {
    const openBills = billsOf(signedIn(c)).filter(({ payment_date }) => !payment_date);
    const { repayment_ids, channel, channel_bank, channel_bank_logo } = await body(c);
    const ids = Array.isArray(repayment_ids) ? repayment_ids : [];
    const loan_repayments = openBills.filter(({ id }) => ids.includes(id));
    // Comparing the lengths refuses the whole payment if one id is unknown, already paid or named
    // twice: 5000 sent twice finds one bill for two ids.
    if (!loan_repayments.length || loan_repayments.length < ids.length) refuse("Tagihan tidak ditemukan.");
    const amount = loan_repayments.reduce((sum, { total_invoice }) => sum + Number(total_invoice), 0);
    const [pg_fee, platform_fee] = [2500, 1000];
    // Only the payment instructions are made here; the bills stay open until payLoanBills runs.
    // Bills of 365,000 cost 368,500 with both fees, and for bills 5000 and 5001 the QRIS
    // destination ends in 5000-5001.
    return ok(c, {
      ...{ loan_repayments, amount, pg_fee, platform_fee, channel, channel_bank, channel_bank_logo },
      selling_price: amount + pg_fee + platform_fee,
      channel_destination: channel === "qris" ? `QRIS-PINJAMAN-${ids.join("-")}` : `8810${ids.join("")}`,
      expired_on: now(DAY),
    });
  })
  .post("/loan/account/cashout/submission", async (c) => {
    const { amount, ...typed } = await body(c);
    apply(signedIn(c), { ...typed, amount: Number(amount) }, "cashout");
    return ok(c, {});
  })
  .post("/loan/account/purchase/submission", async (c) => {
    const { amount, merchant_id, product, ...typed } = await body(c);
    // Object turns a missing product into an empty object, so the request is refused for its
    // description instead of failing here.
    const { link, description } = Object(product) as { link?: string; description?: string };
    if (!merchants.some(({ id }) => id === merchant_id)) refuse("Merchant tidak ditemukan.");
    if (!description) refuse("Deskripsi barang harus diisi.");
    apply(signedIn(c), { ...typed, amount: Number(amount) }, "purchase").product_link = link;
    return ok(c, {});
  })
  .post("/loan/account/purchase/set_delivery", async (c) => {
    const account = signedIn(c);
    const { trx_code, selfpickup, address, pin } = await body(c);
    const loan = ownLoan(account, (one) => one.trx_code === trx_code && one.trx_type === "purchase");
    checkPin(account, pin);
    if (!selfpickup && !address) refuse("Alamat harus diisi.");
    // Null until now, the choice becomes true or false. An address is demanded only when the goods
    // are not picked up.
    loan.selfpickup = !!selfpickup;
    return ok(c, {});
  });

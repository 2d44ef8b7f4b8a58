/*
 * Sells credit, tokens and bill payments that are paid from a user's savings. Airtime and e-wallet
 * credit are sold at once, while bills and electricity first need an inquiry, whose code payLookUp
 * later turns into a purchase. Both ways end in sell, which takes the money and stores the
 * purchase in `db.purchases`. A purchase begins as pending and is completed by receiptOf, when its
 * receipt is requested again.
 */
import { type Context, Hono } from "hono";
import type { LoketTransaction } from "../../src/features/wallet/requests";
import { body, ok, refuse, within } from "../answers";
import { airtimeProducts, billCompanies, billOf, holderOf, valueProducts } from "../data/counter";
import { OUTSIDE } from "../data/ledger";
import { banners } from "../data/media";
import { pay } from "../pay";
import { signedIn } from "../session";
import { db, type LookUp, type Purchase } from "../state";

const tokens = () => valueProducts("PLNTOKEN", "Token Listrik", 1500);
const topups = (provider: string) => valueProducts(provider, "Saldo", 1000);

/** Takes the price from the user's savings, and stores the purchase. `prefix` begins the purchase's code. */
function sell(c: Context, prefix: string, pin: unknown, sold: Omit<Purchase, "trx_code" | "user" | "asked">) {
  const account = signedIn(c);
  const amount = Number(sold.selling_price);
  // Payment comes first, so a purchase is stored only once pay has returned the code under which
  // it is kept.
  const { trx_code, created_on } = pay(account, pin, { to: OUTSIDE, amount, remarks: sold.remarks ?? "", prefix });
  const state = { status_level: 2, status_provider: "68", platform_fee: 0, partner_fee: 0 };
  // The order of the spreads matters: `sold` may replace the default state, but code, owner and
  // counter come last and cannot be replaced by it.
  db.purchases.set(trx_code, { created_on, ...state, ...sold, trx_code, user: account.id, asked: 0 });
  return ok(c, { trx_code });
}

/** Stores what a user has looked up, and returns the code by which it can be paid once. */
export function openLookUp(found: Omit<LookUp, "trx_code">): string {
  // The first code is INQ000001. Counting by size keeps codes unique as long as no entry is
  // removed.
  const trx_code = `INQ${String(db.lookUps.size + 1).padStart(6, "0")}`;
  db.lookUps.set(trx_code, { ...found, trx_code });
  return trx_code;
}

function replyLookUp(c: Context, found: Omit<LookUp, "trx_code">, reply: object) {
  const trx_code = openLookUp(found);
  return ok(c, { trx_code, ext_code: `EXT${trx_code}`, ...reply });
}

function payLookUp(c: Context, prefix: string, sent: Record<string, unknown>) {
  const found = db.lookUps.get(String(sent.trx_code)) ?? refuse("Transaksi tidak ditemukan.");
  const { trx_code, ...sold } = found;
  const key = billKey(sold);
  // Two things are checked: whether this inquiry was paid, and whether the same bill was paid
  // through another inquiry.
  if (db.paidLookUps.has(trx_code) || db.paidBills.has(key)) refuse("Tagihan ini sudah dibayar.");
  const reply = sell(c, prefix, sent.pin, sold);
  // Marked only after sell has succeeded, so a refused payment can be tried again. Nothing is
  // awaited since the check above, so two requests cannot both pay.
  db.paidLookUps.add(trx_code);
  // Tokens are no bills: the same meter may buy more of them, each time with a new inquiry.
  if (!sold.token) db.paidBills.add(key);
  return reply;
}

/**
 * Digits at the end of the product code are dropped, so ABC12 and ABC15 for customer 123456 share
 * the key ABC/123456. Inquiry and payment must build the key from the same two fields, or paid
 * bills would show up as open.
 */
const billKey = ({ product_code = "", destination_no }: Partial<LookUp>) =>
  `${product_code.replace(/\d+$/, "")}/${destination_no}`;

const textOf = (value: unknown) => String(value ?? "");

/** The addresses of one kind of bill. For a customer without an open bill the reply has only a remark. */
const billRoutes = (what: string, prefix = "TGH") =>
  new Hono()
    .post("/inquiry", async (c) => {
      // Without a product code the name of the bill's kind takes its place, which keeps paid bills
      // of different kinds apart for the same customer number.
      const { destination_no, product_code } = await body(c);
      const number = textOf(destination_no);
      if (!number) refuse("Nomor pelanggan harus diisi.");
      const owed = billOf(number);
      const found = {
        destination_no: number,
        product_code: textOf(product_code) || what,
        remarks: `Tagihan ${what} ${number}`,
      };
      if (!owed || db.paidBills.has(billKey(found)))
        return ok(c, { remarks: `Tidak ada tagihan ${what} untuk nomor ini.` });
      const destination_holder = holderOf(number);
      return replyLookUp(
        c,
        { ...found, ...owed, destination_holder },
        { ...owed, destination_holder, remarks: found.remarks },
      );
    })
    .post("/payment", async (c) => payLookUp(c, prefix, await body(c)));

const companyBillRoutes = (family: string, what: string) =>
  billRoutes(what).post("/products", (c) => ok(c, billCompanies(family)));

/**
 * The receipt of a purchase. The provider has carried out the purchase when the application asks for the second time.
 */
function receiptOf(c: Context): LoketTransaction {
  const { id } = signedIn(c);
  const purchase = db.purchases.get(c.req.query("trx_code") ?? "");
  // Covers an unknown code too, since `purchase` is then undefined and its user matches nobody.
  if (purchase?.user !== id) return refuse("Transaksi tidak ditemukan.", 404);
  purchase.asked++;
  // The first request raises the counter to 1 and still shows "68"; the second raises it to 2 and
  // completes the purchase. Later requests change nothing but the counter.
  if (purchase.asked > 1 && purchase.status_provider === "68") {
    purchase.status_provider = "00";
    purchase.ref_code = `SN${purchase.trx_code.slice(-8)}`;
    // Until now shown has held back `token`, so the buyer sees the token only on a completed
    // receipt.
    purchase.token_code = purchase.token;
  }
  return shown(purchase);
}

const shown = ({ user: _, asked: __, token: ___, ...purchase }: Purchase): LoketTransaction => purchase;

export const loket = new Hono()
  .get("/media/banner", (c) => ok(c, banners))
  .get("/transaction", (c) => ok(c, receiptOf(c)))
  .get("/transaction/list", (c) => {
    const { id } = signedIn(c);
    const purchases = [...db.purchases.values()].filter(({ user }) => user === id);
    // A map keeps the order in which purchases were added, so reversing puts the newest first.
    // Unlike a single receipt, the list does not raise the counter.
    return ok(c, within(purchases, c.req.query()).map(shown).reverse());
  })

  .post("/airtime/products", (c) => ok(c, airtimeProducts(c.req.query("operator") ?? "")))
  .post("/airtime/purchase", async (c) => {
    const { destination_no, product_code, product_price, pin } = await body(c);
    // The operator is the part of the price id before the first hyphen. It selects the products to
    // search, and the amount charged is the one found there, not one sent by the application.
    const operator = textOf(product_price).split("-")[0] ?? "";
    const product = airtimeProducts(operator).find(
      (one) => one.price_id === product_price && one.product_code === product_code,
    );
    const { product_name, selling_price } = product ?? refuse("Produk tidak tersedia.");
    const number = textOf(destination_no);
    if (number.length < 9) refuse("Nomor tujuan tidak valid.");
    return sell(c, "PLS", pin, {
      product_code: textOf(product_code),
      destination_no: number,
      selling_price,
      remarks: `${product_name} ke ${number}`,
    });
  })

  .post("/e-wallet/products", (c) => ok(c, topups(c.req.query("provider") ?? "")))
  .post("/e-wallet/purchase", async (c) => {
    const { destination_no, product_code, pin } = await body(c);
    // Removing the digits leaves the provider, as ABC50 gives ABC. A code that is not among that
    // provider's products is refused.
    const provider = textOf(product_code).replace(/\d/g, "");
    const product = topups(provider).find((one) => one.product_code === product_code);
    const { selling_price, product_name } = product ?? refuse("Produk tidak tersedia.");
    const number = textOf(destination_no);
    return sell(c, "VCR", pin, {
      product_code: textOf(product_code),
      destination_no: number,
      selling_price,
      remarks: `${product_name} ${provider} ke ${number}`,
    });
  })

  .post("/electricity/prepaid/products", (c) => ok(c, tokens()))
  .post("/electricity/prepaid/inquiry", async (c) => {
    const { destination_no, product_code } = await body(c);
    const number = textOf(destination_no);
    const product = tokens().find((one) => one.product_code === product_code) ?? refuse("Produk tidak tersedia.");
    if (number.length < 6) refuse("Nomor meter tidak ditemukan.");
    const destination_holder = holderOf(number);
    // The stored inquiry holds the token, but the reply below leaves it out. For meter 123456 its
    // third group is 3456; the length check above guarantees those four digits.
    const found = {
      product_code: product.product_code,
      selling_price: product.selling_price,
      destination_no: number,
      destination_meter: number,
      destination_holder,
      token: `5011 2277 ${number.slice(-4)} 9035 1846`,
      remarks: `${product.product_name} untuk ${number}`,
    };
    const reply = {
      destination_name: destination_holder,
      destination_meter: number,
      category_segmentation: "R1/900 VA",
    };
    return replyLookUp(c, found, reply);
  })
  .post("/electricity/prepaid/payment", async (c) => payLookUp(c, "PLN", await body(c)))
  .post("/electricity/postpaid/inquiry", async (c) => {
    const number = textOf((await body(c)).destination_no);
    const owed = billOf(number);
    const found = { product_code: "PLNPOST", destination_no: number, remarks: `Tagihan listrik ${number}` };
    // Unlike the other bills, which answer with a remark, this one refuses the request when
    // nothing is owed or the bill has been paid.
    if (!owed || db.paidBills.has(billKey(found))) refuse("Tidak ada tagihan listrik untuk nomor ini.");
    const destination_holder = holderOf(number);
    const reply = {
      ...owed,
      destination_name: destination_holder,
      destination_no: number,
      category_segmentation: "R1/1300 VA",
    };
    return replyLookUp(c, { ...found, ...owed, destination_holder }, reply);
  })
  .post("/electricity/postpaid/payment", async (c) => payLookUp(c, "PLN", await body(c)))

  .route("/airtime/bill", billRoutes("telepon"))
  .route("/billing/cabletv", billRoutes("TV kabel"))
  .route("/billing/bpjs/kesehatan", billRoutes("BPJS"))
  .route("/billing/pdam", companyBillRoutes("pdam", "PDAM"))
  .route("/billing/finance", companyBillRoutes("finance", "angsuran"))
  .route("/billing/pbb", companyBillRoutes("pbb", "PBB"))
  .route("/billing/samsat", companyBillRoutes("samsat", "Samsat"));

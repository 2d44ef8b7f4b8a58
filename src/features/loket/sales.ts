import { toMoney } from "../../helpers/money";
import type { Amount } from "../wallet";
import type { Offer } from "./purchase";
import type { LoketInquiry, LoketProduct, TopupProvider } from "./records";
import { payment } from "./requests";

/** What the user wants to buy or pay, and for which number. */
export interface Asked {
  number: string;
  product?: LoketProduct;
  /** The number of an identity card, where one is needed. */
  identity_no?: string;
  /** The provider of the e-wallet or card to which the user adds money. */
  provider?: Pick<TopupProvider, "name">;
}

/** How a kind of product or bill is sold: what the application sends, and what the user reads before paying. */
export interface Sale {
  /** The request that finds the bill first. Without it, the user buys the product itself. */
  lookUp?: {
    url: string;
    body?: (asked: Asked) => object;
    /** If the reply lacks this field, there is nothing to pay. */
    valid?: "destination_holder" | "trx_code";
    /** Visitors have to sign in before this request is sent. */
    members?: boolean;
  };
  /** Says why the request can't be sent yet, for example because a number is missing. */
  refusal?: (asked: Asked) => string | undefined;
  lines: (asked: Asked, reply: LoketInquiry) => string[];
  price?: (asked: Asked, reply: LoketInquiry) => Amount;
  payment: string;
  order?: (asked: Asked, reply: LoketInquiry) => object;
  /** False if visitors may see the price. */
  signIn?: boolean;
  identity?: boolean;
}

const customer = ({ number, product }: Asked) => ({ destination_no: number, product_code: product?.product_code });
const ofBill = (_: Asked, { trx_code, ext_code }: LoketInquiry) => ({ trx_code, ext_code });
const ofProduct = ({ product }: Asked) => product?.selling_price;

export const offerOf = (sale: Sale, asked: Asked, reply: LoketInquiry = {}): Offer => {
  const { price = (_, { selling_price }) => selling_price, order = ofBill, signIn = true, identity } = sale;
  // Users write the same phone number with 0 or with the country's 62 in front. Both have to count as the same payment.
  const pays = lookUpBody(sale, { ...asked, number: asked.number.replace(/^0/, "62") });
  return {
    lines: sale.lines(asked, reply),
    price: price(asked, reply),
    pay: (pin) => payment(sale.payment, { ...order(asked, reply), pin }, pays),
    signIn,
    identity,
  };
};

export const lookUpBody = ({ lookUp }: Sale, asked: Asked): object => (lookUp?.body ?? customer)(asked);

export const airtime: Sale = {
  lines: ({ number, product: { product_name, product_description } = {} }) => [
    `Pembelian ${product_name ?? "-"}${product_description ? ` (${product_description})` : ""} ke ${number}`,
  ],
  price: ofProduct,
  payment: "airtime/purchase",
  order: (asked) => ({ ...customer(asked), product_price: asked.product?.price_id }),
  identity: true,
};

export const topup: Sale = {
  lines: ({ number, provider }) => [`Pembelian Saldo ${provider?.name} ke ${number}`],
  price: ofProduct,
  payment: "e-wallet/purchase",
  order: customer,
};

export const phoneBill: Sale = {
  lookUp: { url: "airtime/bill/inquiry" },
  lines: (_, { remarks, admin_price }) => [remarks ?? "", `Biaya Layanan: ${toMoney(admin_price)}`],
  payment: "airtime/bill/payment",
  signIn: false,
};

const lightLines = (first: string, { destination_name, category_segmentation }: LoketInquiry, meter?: string) => [
  first,
  `Nama: ${destination_name ?? "-"}`,
  `Nomor Meter: ${meter ?? "-"}`,
  `Kategori: ${category_segmentation ?? "-"}`,
];
const ofTransaction = (_: Asked, { trx_code }: LoketInquiry) => ({ trx_code });

export const token: Sale = {
  lookUp: { url: "electricity/prepaid/inquiry", valid: "trx_code", members: true },
  refusal: ({ number }) => (number ? undefined : "Harap masukkan nomor tujuan."),
  lines: ({ product }, reply) =>
    lightLines(`Pembelian ${product?.product_name ?? "-"} ke`, reply, reply.destination_meter),
  price: ofProduct,
  payment: "electricity/prepaid/payment",
  order: ofTransaction,
};

export const powerBill: Sale = {
  lookUp: {
    url: "electricity/postpaid/inquiry",
    body: ({ number }) => ({ destination_no: number }),
    valid: "trx_code",
    members: true,
  },
  lines: (_, reply) => lightLines("Pembayaran tagihan listrik ke", reply, reply.destination_no),
  payment: "electricity/postpaid/payment",
  order: ofTransaction,
};

/** A bill of which the user reads the kind, the number and its holder. */
const bill = (family: string, what: (asked: Asked) => string, more: Partial<Sale> = {}): Sale => ({
  lookUp: { url: `${family}/inquiry` },
  lines: (asked, { destination_holder }) => [
    `Pembayaran ${what(asked)} untuk ${asked.number} `,
    `Nama: ${destination_holder ?? "-"}`,
  ],
  payment: `${family}/payment`,
  ...more,
});

export const companyBill = (name: string, path: string, more?: Partial<Sale>) =>
  bill(`billing/${path}`, () => `Tagihan ${name}`, more);

const ofCompany = ({ product }: Asked) => product?.product_name ?? "";
export const telephone = bill("airtime/bill", ofCompany);
export const television = bill("billing/cabletv", ofCompany);

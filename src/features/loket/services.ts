import { emblem } from "./emblem";
import { type Operator, postpaidOperator, prepaidOperator } from "./operators";
import type { LoketProduct } from "./records";
import {
  type Asked,
  airtime,
  companyBill,
  phoneBill,
  powerBill,
  type Sale,
  telephone,
  television,
  token,
  topup,
} from "./sales";

/** The products under one tab, or on the whole screen if it has no tabs. */
export interface Shelf {
  name?: string;
  /**
   * The request for the products. A "?" at its end stands for the code of the phone operator or the provider. Without
   * `products` and `rows`, a button looks for a bill.
   */
  products?: { name: string; url: string };
  /** Products that the application knows by itself, in place of a request. */
  rows?: LoketProduct[];
  /** Only products of these types. */
  types?: string[];
  /** "tiles" shows face values, "list" names and prices, and "names" only names, for example of companies. */
  look?: "tiles" | "list" | "names";
  sale: Sale | ((product?: LoketProduct) => Sale);
}

/** One screen of the counter. */
export interface Service {
  /** The name of the service in the notice that there are no payments at night. */
  word: string;
  label: string;
  placeholder: string;
  shelves: Shelf[];
  /** Finds the operator of a phone number. */
  operator?: (number: string, demo: boolean) => Operator | undefined;
  /** The field starts with the user's own phone number. */
  ownNumber?: boolean;
  /** Asks for the number of an identity card, too. */
  identity?: boolean;
}

const phone = { label: "Masukkan nomor HP", placeholder: "08xxx", ownNumber: true };
const customerId = { label: "ID Pelanggan", placeholder: "123xxx" };

const airtimeShelf = (name: string, ...types: string[]): Shelf => ({
  name,
  types,
  products: { name: "pulsa", url: "airtime/products?operator=?" },
  look: name === "Reguler" ? "tiles" : "list",
  sale: airtime,
});

/** A screen for the bills of companies. The service sends the list of them. */
const companies = (name: string, more?: Partial<Sale>): Service => {
  const path = name.toLowerCase();
  const products = { name: `${path}_products`, url: `billing/${path}/products` };
  return { word: name, ...customerId, shelves: [{ products, look: "names", sale: companyBill(name, path, more) }] };
};

type Company = [price_id: string, name: string, code?: string];
const company = ([price_id, product_name, product_code = price_id]: Company): LoketProduct => ({
  price_id,
  product_code,
  product_name,
  icon: emblem(price_id.toLowerCase()),
});

export const internetProviders = (
  [
    ["INDIHOME", "Indihome"],
    ["INDIHOME2", "Layanan Speedy", "INDIHOME"],
    ["TVFIRST", "Firstmedia"],
    ["CBN", "CBN Internet"],
    ["MYREPUBLIC", "My Republic"],
  ] satisfies Company[]
).map((row) => company(row as Company));

const telkom: Service = {
  word: "telkom",
  ...customerId,
  shelves: [
    { name: "Telepon Rumah (PSTN)", rows: [company(["TELKOMPSTN", "TELKOMPSTN"])], look: "names", sale: telephone },
    {
      name: "Internet",
      rows: internetProviders,
      look: "names",
      sale: (product) => (product?.product_code === "INDIHOME" ? telephone : television),
    },
  ],
};

const ewallet: Service = {
  word: "e-wallet",
  label: "Masukkan Nomor",
  placeholder: "08xxx",
  shelves: [{ products: { name: "ewallet", url: "e-wallet/products?provider=?" }, look: "tiles", sale: topup }],
};

/** The counter's screens, by the names of their routes. */
export const services = {
  "Pulsa HP": {
    word: "pulsa",
    ...phone,
    operator: prepaidOperator,
    shelves: [
      airtimeShelf("Reguler", "REG", "BLK"),
      airtimeShelf("Data", "DAT", "PKD", "DLK", "PDL"),
      airtimeShelf("Telepon", "PKT", "TLK", "PTL"),
      airtimeShelf("SMS", "SMS"),
    ],
  },
  "Tagihan HP": { word: "pascabayar", ...phone, operator: postpaidOperator, shelves: [{ sale: phoneBill }] },
  Listrik: {
    word: "listrik",
    label: "ID Pelanggan/kWh Meter",
    placeholder: "123xxx",
    shelves: [
      {
        name: "Prabayar",
        products: { name: "listrik", url: "electricity/prepaid/products" },
        look: "tiles",
        sale: token,
      },
      { name: "Pascabayar", sale: powerBill },
    ],
  },
  "E-Wallet": ewallet,
  "E-Money": ewallet,
  Telkom: telkom,
  Internet: telkom,
  BPJS: {
    word: "pascabayar",
    label: "Masukkan nomor BPJS",
    placeholder: "xxx",
    shelves: [
      {
        sale: companyBill("BPJS", "bpjs/kesehatan", {
          lookUp: { url: "billing/bpjs/kesehatan/inquiry", body: ({ number }: Asked) => ({ destination_no: number }) },
          signIn: false,
        }),
      },
    ],
  },
  PDAM: companies("PDAM"),
  Finance: companies("Finance"),
  PBB: companies("PBB"),
  Samsat: {
    ...companies("Samsat", {
      lookUp: {
        url: "billing/samsat/inquiry",
        body: ({ number, product, identity_no }) => ({
          destination_no: number,
          product_code: product?.product_code,
          identity_no,
        }),
      },
      refusal: ({ identity_no }) => (identity_no ? undefined : "Masukkan nomor KTP."),
    }),
    label: "Kode Bayar SAMOLNAS",
    identity: true,
  },
} satisfies Record<string, Service>;

export type ServiceName = keyof typeof services;

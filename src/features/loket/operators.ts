import { emblem } from "./emblem";

/** A mobile phone operator. The first digits of a phone number tell its operator. */
export interface Operator {
  code: string;
  provider_name: string;
  /**
   * The first digits of the operator's numbers, without the leading 0. A number belongs to the first operator in the
   * table whose text contains its digits.
   */
  prefix_number: string;
  image: string;
}

type Row = [code: string, name: string, prefixes: string, picture: string];

const table = (rows: Row[]): Operator[] =>
  rows.map(([code, provider_name, prefix_number, picture]) => ({
    code,
    provider_name,
    prefix_number,
    image: emblem(picture),
  }));

const [indosat, smartfren, telkomsel, tri] = [
  "815,816,855,856,857,858",
  "881,882,888,889",
  "811,812,813,821,822,823,851,852,853",
  "895,896,897,898,899",
];

export const providers = table([
  ["XLX", "XL AXIS", "831,838", "axis"],
  ["IST", "INDOSAT", indosat, "indosat"],
  ["SFN", "SMARTFREN", smartfren, "smartfren"],
  ["TSL", "TELKOMSEL", telkomsel, "telkomsel"],
  ["TRI", "TRI", tri, "tri"],
  ["XLA", "XL AXIATA", "817,818,819,877,878,859,878,879", "xl"],
  ["BYU", "By.U", "85155, 85156, 85157, 85158", "byu"],
]);

export const providersPasca = table([
  ["XLPOST", "XL", "831,838,817,818,819,877,878,859,878,879", "xl"],
  ["MATRIX", "INDOSAT", indosat, "indosat"],
  ["SMARTFREN", "SMARTFREN", smartfren, "smartfren"],
  ["HALO", "TELKOMSEL HALO", telkomsel, "halo"],
  ["TRIPOST", "TRI", tri, "tri"],
]);

/** The three digits after the leading 0, or after the country's 62. */
const prefixOf = (number: string): string => {
  if (number.length <= 3) return "";
  return number.startsWith("0") ? number.slice(1, 4) : number.slice(2, 5);
};

const find = (rows: Operator[], prefix: string): Operator | undefined =>
  prefix ? rows.find(({ prefix_number }) => prefix_number.includes(prefix)) : undefined;

export const postpaidOperator = (number: string) => find(providersPasca, prefixOf(number));

/** The operator of a prepaid number. In demo mode it is always the same one. */
export function prepaidOperator(number: string, demo = false): Operator | undefined {
  if (demo) return find(providers, "812");
  return find(providers, /8515[5-8]/.test(number) ? number.slice(1, 6) : prefixOf(number));
}

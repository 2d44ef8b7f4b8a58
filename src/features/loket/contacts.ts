import type { Contact } from "../../device/contacts";
import { contains } from "../../helpers/text";

export interface ContactEntry {
  id: number;
  name: string;
  numbers: string[];
}

/** The contacts that have a phone number, each number once. */
export const entriesOf = (people: Contact[]): ContactEntry[] =>
  people
    .filter(({ numbers }) => numbers.length > 0)
    .map(({ given, middle, family, numbers }, id) => ({
      id,
      name: [given, middle, family].filter(Boolean).join(" "),
      numbers: [...new Set(numbers)],
    }));

export const named = (entries: ContactEntry[], search: string): ContactEntry[] =>
  entries.filter(({ name }) => contains(name, search));

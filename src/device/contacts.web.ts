import type { Contact } from "./contacts";

interface Picker {
  select: (fields: string[], options: { multiple: boolean }) => Promise<{ name?: string[]; tel?: string[] }[]>;
}

/** The contacts that the user chooses in the browser's own window. Only some browsers on phones have one. */
export async function readContacts(): Promise<Contact[]> {
  const { contacts } = navigator as Navigator & { contacts?: Picker };
  if (!contacts) throw new Error("This browser has no contacts.");
  const people = await contacts.select(["name", "tel"], { multiple: true });
  return people.map(({ name = [], tel = [] }) => ({ given: name[0], numbers: tel }));
}

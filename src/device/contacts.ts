/** Somebody in the phone's address book. */
export interface Contact {
  given?: string | null;
  middle?: string | null;
  family?: string | null;
  numbers: string[];
}

/** The whole address book; fails when it can't be read. */
export async function readContacts(): Promise<Contact[]> {
  const { Contact, ContactField } = await import("expo-contacts");
  const { GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, PHONES } = ContactField;
  const people = await Contact.getAllDetails([GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, PHONES]);
  return people.map(({ givenName, middleName, familyName, phones }) => ({
    given: givenName,
    middle: middleName,
    family: familyName,
    numbers: phones.flatMap(({ number }) => number ?? []),
  }));
}

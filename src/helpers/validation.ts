// A run has no full stops, which only stand between runs. So even a long text that is no address is refused quickly.
const run = '[^<>()[\\]\\\\.,;:\\s@"]+';
const local = `${run}(\\.${run})*|".+"`;
const domain = "\\[\\d{1,3}(\\.\\d{1,3}){3}\\]|([a-z\\d-]+\\.)+[a-z]{2,}";
const email = new RegExp(`^(${local})@(${domain})$`);

export const validateEmail = (text?: string | null): boolean => email.test(String(text).toLowerCase());

/** Digits and backspace characters, which is what \b means inside brackets. */
export const phoneRegExp = /^[0-9\b]+$/;

/** Capitals, digits, Arabic script, blanks, "_" and "-". */
export const alphanumeric = /^[A-Z0-9\u0600-\u06FF _-]+$/;

export const isNumberOnly = (text: string): boolean => phoneRegExp.test(text);

/** What the user is told about a phone number. Undefined if the number is fine. */
export function phoneNumberError(text: string): string | undefined {
  if (!isNumberOnly(text)) return "Nomor Telepon tidak valid";
  if (text.length < 9) return "Nomor Telepon minimal 9 karakter";
  if (text.length > 14) return "Nomor Telepon maksimal 14 karakter";
}

export const isPhoneNumberValid = (text: string): boolean => !phoneNumberError(text);

/** The text of the first rule that refuses what the user has entered. Undefined if none does. */
export const firstRefusal = (rules: [refused: boolean, text: string][]): string | undefined =>
  rules.find(([refused]) => refused)?.[1];

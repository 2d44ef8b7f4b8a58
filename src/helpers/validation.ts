// Runs and the full stops between them share no character, so a long wrong text fails as fast as a short one.
const run = '[^<>()[\\]\\\\.,;:\\s@"]+';
const local = `${run}(\\.${run})*|".+"`;
const domain = "\\[\\d{1,3}(\\.\\d{1,3}){3}\\]|([a-z\\d-]+\\.)+[a-z]{2,}";
const email = new RegExp(`^(${local})@(${domain})$`);

export const validateEmail = (text?: string | null): boolean => email.test(String(text).toLowerCase());

/** Digits; inside the brackets \b is the backspace character. */
export const phoneRegExp = /^[0-9\b]+$/;

/** Capitals, digits, Arabic script, blanks, "_" and "-". */
export const alphanumeric = /^[A-Z0-9\u0600-\u06FF _-]+$/;

export const isNumberOnly = (text: string): boolean => phoneRegExp.test(text);

/** What to tell the user about a phone number; nothing when it is fine. */
export function phoneNumberError(text: string): string | undefined {
  if (!isNumberOnly(text)) return "Nomor Telepon tidak valid";
  if (text.length < 9) return "Nomor Telepon minimal 9 karakter";
  if (text.length > 14) return "Nomor Telepon maksimal 14 karakter";
}

export const isPhoneNumberValid = (text: string): boolean => !phoneNumberError(text);

/** What to tell the user about a form: the text of the first condition that holds; nothing when all is well. */
export const firstRefusal = (rules: [refused: boolean, text: string][]): string | undefined =>
  rules.find(([refused]) => refused)?.[1];

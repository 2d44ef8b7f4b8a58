import { plainText } from "./typed";

/**
 * "mahad_aly" becomes "Mahad Aly ", with a blank at the end. `shortUpper` writes short names such as "SD " in capitals.
 */
export function toSentenceCase(text?: string | null, shortUpper = false): string {
  if (!text) return "-";
  const words = String(text).replaceAll("_", " ").split(" ");
  const result = words.map((word) => `${word.charAt(0).toUpperCase()}${word.slice(1).toLowerCase()} `).join("");
  return shortUpper && result.length < 6 ? result.toUpperCase() : result;
}

/**
 * Writes each word with a capital, and leaves its other letters as they are. Words of one letter stay, except the last
 * word.
 */
export const capitalizeEveryWord = (text?: string | null): string =>
  String(text ?? "").replace(/\b[a-z](?!\s)/g, (letter) => letter.toUpperCase());

/** Like `capitalizeEveryWord`, for texts with Arabic words: "qur'an" becomes "Qur'an", and not "Qur'An". */
export const capitalizeNames = (text?: string | null): string =>
  String(text ?? "").replace(/\b\w(?!\s)[\w'’]*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1));

/** Whether a text contains what the user looks for, in capitals or not. */
export const contains = (text: string, search: string): boolean =>
  plainText(text).toLowerCase().includes(plainText(search).toLowerCase());

/** The items that contain the search text, in capitals or not: anywhere, or only in their field `key`. */
export function onSearch<Item>(search: string, list: Item[], key?: keyof Item): Item[] {
  if (!search) return list;
  return list.filter((item) => {
    // An absent field has no JSON text.
    const json: string | undefined = JSON.stringify(key === undefined ? item : item[key]);
    return !!json && contains(json, search);
  });
}

/** The first letters of the first and the last word, in capitals. */
export function initialsOf(name: string): string {
  const letters = name.match(/\b\w/g) ?? [];
  return (letters.length > 1 ? `${letters[0]}${letters.at(-1)}` : letters.join("")).toUpperCase();
}

/** Tag for a template: puts "-" for each missing value, as in withDashes`${nis} / ${school}`. */
export const withDashes = (texts: TemplateStringsArray, ...values: unknown[]): string =>
  String.raw({ raw: texts }, ...values.map((value) => value ?? "-"));

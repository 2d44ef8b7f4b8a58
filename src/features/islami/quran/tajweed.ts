/** The rules for reciting the Quran (tajweed): the colour that marks each in a verse, and its name. */
export const tajweedRules = {
  ham_wasl: { colour: "#AAAAAA", message: "Hamzat ul Wasl" },
  slnt: { colour: "#AAAAAA", message: "Diam" },
  madda_normal: { colour: "#537FFF", message: "Mad Thobi'i: 2 Harakat" },
  madda_permissible: { colour: "#4050FF", message: "Mad Jaiz: 2, 4, 6 Harakat" },
  madda_necessary: { colour: "#000EBC", message: "Mad Lazim: 6 Harakat" },
  qlq: { colour: "#DD0008", message: "Qalaqah" },
  madda_obligatory: { colour: "#2144C1", message: "Mad Wajib: 4-5 Harakat" },
  ikhf_shfw: { colour: "#D500B7", message: "Ikhafa' Shafawi - With Meem" },
  ikhf: { colour: "#9400A8", message: "Ikhafa" },
  idghm_shfw: { colour: "#58B800", message: "Idgham Shafawi - With Meem'" },
  iqlb: { colour: "#26BFFD", message: "Iqlab" },
  idgh_ghn: { colour: "#169777", message: "Idgham - Bighunnah" },
  idgh_w_ghn: { colour: "#169200", message: "Idgham - Bilaghunnah" },
  idgh_mus: { colour: "#A1A1A1", message: "Idgham - Mutajanisayn" },
  idgh_mub: { colour: "#A1A1A1", message: "Idgham - Mutaqaribayn" },
  ghn: { colour: "#FF7E1E", message: "Ghunnah: 2 Harakat" },
};

export type TajweedRule = keyof typeof tajweedRules;

/** The letters by which the service marks the rules. */
const codes: Record<string, TajweedRule> = {
  h: "ham_wasl",
  s: "slnt",
  l: "slnt",
  n: "madda_normal",
  p: "madda_permissible",
  m: "madda_necessary",
  q: "qlq",
  o: "madda_obligatory",
  c: "ikhf_shfw",
  f: "ikhf",
  w: "idghm_shfw",
  i: "iqlb",
  a: "idgh_ghn",
  u: "idgh_w_ghn",
  d: "idgh_mus",
  b: "idgh_mub",
  g: "ghn",
};

export interface Run {
  text: string;
  rule?: TajweedRule;
}

const tag = new RegExp(`\\[([${Object.keys(codes).join("")}])\\[([^\\]]+)\\]`, "g");

/**
 * Splits a verse at its marks: "[n[ab]cd" has the piece "ab" with the rule of "n", and "cd" without a rule. Marks that
 * aren't known stay in the text.
 */
export function runsOf(verse: string): Run[] {
  const text = verse.replace(/:\d+/g, "");
  const runs: Run[] = [];
  let end = 0;
  for (const { 0: whole, 1: code = "", 2: marked = "", index } of text.matchAll(tag)) {
    if (index > end) runs.push({ text: text.slice(end, index) });
    runs.push({ text: marked, rule: codes[code] });
    end = index + whole.length;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
}

const digits = "\u06F0\u0661\u0662\u0663\u0664\u0665\u0666\u0667\u0668\u0669";

/** A verse's number in Arabic digits. */
export const ArabicNumber = (value: number | string): string =>
  String(value).replace(/[0-9]/g, (digit) => digits[Number(digit)] ?? digit);

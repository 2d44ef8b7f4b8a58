import type {
  DailyHadith,
  DhikrItem,
  DoaItem,
  DoaRecitation,
  HadithBook,
  HadithEntry,
  WorshipGuide,
} from "../../src/features/islami/records";
import { versesOf } from "./quran";

/** Texts without a source at hand say that they are examples, since nobody should make up religious texts. */
const example = (kind: string, number: number) => `Contoh ${kind} ${number}`;
const examples = <Item>(count: number, make: (number: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index + 1));

const guides = (kind: string, ...titles: string[]): WorshipGuide[] =>
  titles.map((title, index) => ({
    title,
    content: `<h3>${title}</h3><p>${example(kind, index + 1)}.</p><ol><li>Langkah pertama</li><li>Langkah kedua</li></ol><p><a href="https://contoh.example/panduan">Selengkapnya</a></p>`,
  }));

export const worships = [
  { worships: guides("panduan wajib", "Sholat Lima Waktu", "Puasa Ramadhan", "Zakat Fitrah") },
  { worships: guides("panduan sunnah", "Sholat Dhuha", "Puasa Senin Kamis") },
  { worships: guides("panduan lain", "Sholat Jenazah") },
];

/** A verse without the signs that colour its letters, for pages that show plain text. */
const plain = (text: string) => text.replace(/\[h:1\[(.)\]/g, "$1");

export const doas: (DoaItem & { verse: [chapter: number, verse: number] })[] = [
  { id: 1, name: "Doa Memohon Keteguhan Hati", verse: [3, 8] },
  { id: 2, name: "Doa Agar Tetap Mendirikan Sholat", verse: [14, 40] },
  { id: 3, name: "Doa untuk Kedua Orang Tua", verse: [14, 41] },
];

export const recitationsOf = (doa: number): DoaRecitation[] =>
  doas
    .filter(({ id }) => id === doa)
    .flatMap(({ verse }) => versesOf(...verse))
    .map(({ arabic, latin = "", translation = "" }) => ({ arabic: plain(arabic), latin, translation }));

const dhikrVerses: [title: string, chapter: number, ...verses: number[]][] = [
  ["Ayat Kursi", 2, 255],
  ["Al-Ikhlas", 112, 1, 2, 3, 4],
  ["Al-Falaq", 113, 1, 2, 3, 4, 5],
  ["An-Nas", 114, 1, 2, 3, 4, 5, 6],
];

export const dhikrs = (): DhikrItem[] =>
  dhikrVerses.map(([title, chapter, ...verses]) => ({
    title,
    content: versesOf(chapter, ...verses)
      .map(({ arabic, translation }) => `<p dir="rtl">${plain(arabic)}</p><p>${translation}</p>`)
      .join(""),
  }));

export const dailyHadiths: DailyHadith[] = examples(5, (number) => ({
  title: example("hadis", number),
  arabic: "",
  latin: example("bacaan hadis", number),
  translation: ` ${example("terjemahan hadis", number)} `,
}));

export const hadithBooks: (HadithBook & { length: number })[] = [
  { name: "Kitab Contoh Pertama", source: "contoh-1", length: 25 },
  { name: "Kitab Contoh Kedua", source: "contoh-2", length: 0 },
];

export const hadithsOf = (source: string): HadithEntry[] =>
  examples(hadithBooks.find((book) => book.source === source)?.length ?? 0, (number) => ({
    number,
    arab: "",
    indonesia: example("hadis", number),
  }));

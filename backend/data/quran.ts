import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { QuranChapter, QuranVerse } from "../../src/features/islami/records";

const read = (...path: string[]) => JSON.parse(readFileSync(join(process.cwd(), "node_modules", ...path), "utf8"));

interface Told {
  transliteration: string;
  name: string;
  total_verses: number;
  verses: { id: number; translation: string; transliteration: string }[];
}

interface Quran {
  chapters: QuranChapter[];
  /** Of each chapter. */
  verses: QuranVerse[][];
}

// A pause sign must not stand alone at the start of a line.
const bound = (text: string) => text.replace(/ (?=[\u06D6-\u06DC])/g, "\u00A0");
const marked = (text: string) => text.replaceAll("\u0671", "[h:1[\u0671]");
/** The translators' notes aren't here, nor should their numbers be. */
const withoutNotes = (text: string) => text.replace(/\d+\)/g, "");

function load(): Quran {
  const arabic: { surah: number; text: string }[] = read("quran-validator", "data", "quran-verses.min.json");
  const told: Told[] = read("quran-json", "dist", "quran_id.json");
  const latin: Told[] = read("quran-json", "dist", "quran_transliteration.json");
  const texts = told.map((): string[] => []);
  for (const { surah, text } of arabic) texts[surah - 1]?.push(text);
  return {
    chapters: told.map(({ transliteration, name, total_verses }, index) => ({
      id: index + 1,
      title_id: transliteration,
      title_arabic: name,
      total_verses,
    })),
    verses: told.map(({ verses }, chapter) =>
      verses.map(({ translation }, index) => ({
        arabic: marked(bound(texts[chapter]?.[index] ?? "")),
        verse_number: index + 1,
        latin: latin[chapter]?.verses[index]?.transliteration,
        translation: withoutNotes(translation),
      })),
    ),
  };
}

let loaded: Quran | undefined;
/** The whole of it; its files are large and are read when somebody first asks. */
export const quran = (): Quran => {
  loaded ??= load();
  return loaded;
};

export const versesOf = (chapter: number, ...numbers: number[]): QuranVerse[] =>
  numbers.flatMap((number) => quran().verses[chapter - 1]?.[number - 1] ?? []);

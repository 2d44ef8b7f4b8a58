import type {
  MajlisGroup,
  RecitationMethod,
  RecitationProgress,
  RecitationStage,
  RecitationTarget,
  RecitationTopic,
} from "../../src/features/tahfidz/records";

/** What pupils recite: the Qur'an, classical books ("kitab"), or the words of acts of worship ("ubudiyah"). */
export const topics: RecitationTopic[] = ["Qur'an", "Kitab", "Ubudiyah"].map((name, index) => ({
  id: index + 1,
  name,
}));

export const stages: RecitationStage[] = ["Membaca", "Menghafal", "Tahsin"].map((name, index) => ({
  id: index + 1,
  name,
}));

export const methods: (RecitationMethod & { type_id: number })[] = [
  {
    id: 1,
    type_id: 1,
    name: "Metode Sendangraya",
    total_chapter: 6,
    chapters: Array.from({ length: 6 }, (_, index) => ({
      chapter: index + 1,
      title: `${index + 1}: ${["Huruf", "Harakat", "Panjang", "Tanwin", "Tasydid", "Waqaf"][index]}`,
      row: 15,
      page: 40,
    })),
  },
  { id: 2, type_id: 3, name: "Tahsin Dasar" },
  { id: 3, type_id: 3, name: "Tahsin Lanjutan" },
];

export const kitabs = [
  { id: 1, title: "Bulughul Maram", description: "Hadis hukum" },
  { id: 2, title: "Safinatun Najah", description: "Fikih dasar" },
  { id: 3, title: "Ta'limul Muta'allim", description: "Adab menuntut ilmu" },
];

export const practices = [
  { id: 1, name: "Wudhu", description: "Tata cara dan doanya" },
  { id: 2, name: "Shalat Jenazah", description: "Bacaan dan urutannya" },
  { id: 3, name: "Tahlil", description: "Bacaan bersama" },
];

export interface Recitations {
  /** Study groups ("majelis"), each with the id of the user who leads it. */
  majelis: (MajlisGroup & { user: number })[];
  members: { id: number; majlis: number; student: number }[];
  targets: (RecitationTarget & { student: number; topic: number; user: number })[];
  /** What pupils have recited towards their targets, the latest first. */
  progress: (RecitationProgress & { target: number })[];
  /** The newest id. Groups, members, targets and progress are numbered together. */
  number: number;
}

/** At the start there are no study groups yet. */
export const recitations = (): Recitations => ({ majelis: [], members: [], targets: [], progress: [], number: 0 });

import { isMadrasah } from "../../src/helpers/schools";

export const schools = [
  { id: 1, name: "SD Baitul Vanora", level: "sd", years: ["V", "VI"] },
  { id: 2, name: "SMP Baitul Vanora", level: "smp", years: ["VII", "VIII", "IX"] },
  { id: 3, name: "SMA Baitul Vanora", level: "sma", years: ["X", "XI", "XII"] },
  { id: 4, name: "Madrasah Ula Baitul Vanora", level: "ula", years: ["I"] },
  { id: 5, name: "Madrasah Wustha Baitul Vanora", level: "wustha", years: ["I"] },
];

export const dormitories = ["Al-Farabi", "Ibnu Sina", "Khadijah", "Fatimah"].map((name, index) => ({
  id: index + 1,
  name: `Asrama ${name}`,
}));

export const classes = schools.flatMap(({ id, years }) =>
  years.flatMap((class_level, year) =>
    ["A", "B"].map((name, index) => ({
      id: id * 100 + year * 10 + index + 1,
      school_id: id,
      name,
      class_level,
      class_level_id: id * 10 + year + 1,
    })),
  ),
);

const boys = ["Abdullah", "Farhan", "Hafidz", "Ilham", "Yusuf", "Zaki"];
const girls = ["Aisyah", "Hana", "Khansa", "Nabila", "Salma", "Zahra"];
const families = ["Hakim", "Ramadhan", "Saputra", "Wijaya", "Kurniawan", "Firdaus", "Anwar"];

/** Twelve pupils in each class. Pupils of the madrasahs, the Islamic schools, live at home. */
export const students = () =>
  classes.flatMap((room, index) =>
    [...boys, ...girls].map((first, place) => {
      const id = index * 12 + place + 1;
      const school = schools.find((one) => one.id === room.school_id);
      const dormitory = isMadrasah(school?.level) ? undefined : dormitories[(place < 6 ? 0 : 2) + (index % 2)];
      return {
        id,
        name: `${first} ${families[(index + place) % families.length]}`,
        nis: `2026${String(id).padStart(4, "0")}`,
        nisn: `00${String(71_000_000 + id * 37)}`,
        nup: `26${String(10_000 + id * 3)}`,
        photo: `/assets/pictures/${place < 6 ? "pria" : "wanita"}-${id}.svg`,
        school_id: room.school_id,
        school_name: school?.name,
        school_level: school?.level,
        class_id: room.id,
        class: room.name,
        class_level_id: room.class_level_id,
        class_level_name: room.class_level,
        dormitory_id: dormitory?.id,
        dormitory_name: dormitory?.name,
      };
    }),
  );

/** Who is whose guardian, or has asked to be, and how much money is on the pupil's card. */
export const links = () => [
  { id: 1, guardian: 1, student: 63, balance: 185_000, decision: "approved" },
  { id: 2, guardian: 1, student: 128, balance: 42_500, decision: "approved" },
  { id: 3, guardian: 1, student: 7, balance: 0, decision: "waiting" },
  { id: 4, guardian: 13, student: 90, balance: 60_000, decision: "approved" },
  { id: 5, guardian: 14, student: 75, balance: 320_000, decision: "approved" },
  { id: 6, guardian: 14, student: 14, balance: 0, decision: "waiting" },
  { id: 7, guardian: 13, student: 31, balance: 15_000, decision: "rejected" },
];

/** Some pupils have no card yet. */
export const hasCard = (student: number): boolean => student % 11 !== 0;

/** The text of the QR code on a pupil's card. */
export const cardCode = (student: number): string => `DOMPA-${student}`;

/** Pupils who are ill, on leave or at home ("pulang"), by their ids. */
const conditions: Record<number, object> = {
  128: { sick_condition: 1, permit_condition: 1, condition_remarks: "Acara keluarga" },
  75: { pulang: 1 },
};

/** What the school tells nobody but a pupil's guardians. */
export const conditionOf = (student: number) => ({
  pulang: 0,
  sick_condition: 0,
  permit_condition: 0,
  condition_remarks: "",
  ...conditions[student],
  ponpes_name: "PP. Baitul Vanora",
  ...(student % 2 && { madrasa_id: 9, madrasa_name: "Madrasah Diniyah Baitul Vanora" }),
  year_start: "2026",
  year_end: "",
});

const topics = ["report", "recitation", "attendance", "achievement", "counseling", "penalty", "permit", "medical"];

/** How many unread notices about a pupil there are under each topic. `count` names that number in the reply. */
export const noticesOf = (student: number) =>
  topics.map((topic, place) => ({
    topic: `student_${topic}`,
    count: topic === "report" ? "raport" : topic,
    waiting: (student + place) % 4,
  }));

export const schools = [
  { id: 1, name: "SD Baitul Vanora", level: "sd", years: ["V", "VI"] },
  { id: 2, name: "SMP Baitul Vanora", level: "smp", years: ["VII", "VIII", "IX"] },
  { id: 3, name: "SMA Baitul Vanora", level: "sma", years: ["X", "XI", "XII"] },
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

/** Twelve pupils in each class. */
export const students = () =>
  classes.flatMap((room, index) =>
    [...boys, ...girls].map((first, place) => {
      const id = index * 12 + place + 1;
      const school = schools.find((one) => one.id === room.school_id);
      const dormitory = dormitories[(place < 6 ? 0 : 2) + (index % 2)];
      return {
        id,
        name: `${first} ${families[(index + place) % families.length]}`,
        nis: `2026${String(id).padStart(4, "0")}`,
        nisn: `00${String(71_000_000 + id * 37)}`,
        photo: `/assets/pictures/orang-${id}.svg`,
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

/** Which guardian looks after which pupil, and what lies on the pupil's card. */
export const links = () => [
  { id: 1, guardian: 1, student: 63, balance: 185_000, decision: "approved" },
  { id: 2, guardian: 1, student: 128, balance: 42_500, decision: "approved" },
  { id: 3, guardian: 1, student: 7, balance: 0, decision: "waiting" },
  { id: 4, guardian: 13, student: 90, balance: 60_000, decision: "approved" },
  { id: 5, guardian: 14, student: 75, balance: 320_000, decision: "approved" },
  { id: 6, guardian: 14, student: 14, balance: 0, decision: "waiting" },
  { id: 7, guardian: 13, student: 31, balance: 15_000, decision: "rejected" },
];

import { bodiesOf, listsOf } from "../../src/features/staff/apply/application";

const user = { id: 1, name: "Siti", phone: "62812" };
const sd = { id: 1, name: "SD", level: "sd" };
const sma = { id: 3, name: "SMA", level: "sma" };
const ula = { id: 4, name: "Ula", level: "ula" };
const wustha = { id: 5, name: "Wustha", level: "wustha" };
const house = { id: 7, name: "Asrama" };
const rows = { Sekolah: [sd, sma], Madrasah: [ula, wustha], Asrama: [house], Perpustakaan: [] };

type Case = [what: string, role: string, loaded: (keyof typeof rows)[], chosen: object[], extents: string[]];

// The service may know more places than the user has seen: "all" is right only if every place was seen and chosen.
test.each<Case>([
  ["one madrasah of two", "teacher", ["Sekolah", "Madrasah"], [ula], ["one", "one"]],
  ["every madrasah, but one school", "teacher", ["Sekolah", "Madrasah"], [ula, wustha, sd], ["all", "one"]],
  ["every school, with the madrasahs unseen", "teacher", ["Sekolah"], [sd, sma], ["one", "all"]],
  ["every school, with the madrasahs unseen", "counsellor", ["Sekolah"], [sd, sma], ["one"]],
  ["every school and madrasah", "picket", ["Sekolah", "Madrasah"], [sd, sma, ula, wustha], ["all"]],
  ["every school", "tutor", ["Sekolah"], [sd, sma], ["all"]],
  ["no list to choose from", "ustadz", [], [], ["all"]],
])("%s asked for by a %s", (_, role, loaded, chosen, extents) => {
  const lists = listsOf(role).map((list) => ({
    ...list,
    rows: loaded.includes(list.name) ? rows[list.name] : undefined,
  }));
  const places = chosen.map((place) => ({ ...(place as typeof sd), kind: "schools" as const }));
  const bodies = bodiesOf({ role, user, chosen: places, lists });
  expect(bodies).toMatchObject(extents.map((school_type) => ({ school_type, dormitory_type: "all" })));
});

test("a guard applies for all dormitories only if they have loaded and are all chosen", () => {
  const send = (seen: boolean, chosen: boolean) => {
    const lists = listsOf("security").map((list) => ({ ...list, rows: seen ? rows[list.name] : undefined }));
    const places = chosen ? [{ ...house, kind: "dormitories" as const }] : [];
    return bodiesOf({ role: "security", user, chosen: places, lists })[0];
  };
  expect(send(false, true)).toMatchObject({ dormitory_type: "one", dormitories: [7] });
  expect(send(true, false)).toMatchObject({ dormitory_type: "one", dormitories: [] });
  expect(send(true, true)).toMatchObject({ dormitory_type: "all", dormitories: [7] });
});

test("a new application includes rejected places again, but not those that still wait", () => {
  const entry = (decision: "waiting" | "rejected") => ({ kind: "schools" as const, entry: { decision } });
  const chosen = [
    { ...sd, ...entry("waiting") },
    { ...sma, ...entry("rejected") },
    { ...ula, kind: "schools" as const },
  ];
  const [madrasahs, schools] = bodiesOf({ role: "teacher", user, chosen, lists: [] });
  expect([madrasahs?.school_id, schools?.school_id]).toEqual([[4], [3]]);
});

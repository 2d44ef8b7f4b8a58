import { infoRows, othersOf } from "../../src/features/student-card/info";
import type { GuardianStudent } from "../../src/features/students";

const rowsOf = (fields: Partial<GuardianStudent>) => Object.fromEntries(infoRows({ id: 1, name: "Hana", ...fields }));

test.each<[Partial<GuardianStudent>, string]>([
  [{}, "Di Pesantren"],
  [{ sick_condition: "0", permit_condition: 0 }, "Di Pesantren"],
  [{ sick_condition: 1 }, "Di Pesantren | Sakit"],
  [
    { sick_condition: 1, permit_condition: "1", condition_remarks: "Acara keluarga" },
    "Di Pesantren | Sakit | Izin (Acara keluarga)",
  ],
  [{ pulang: true, sick_condition: 1, permit_condition: 1 }, "Pulang"],
])("%j is %s", (fields, status) => {
  expect(rowsOf(fields).Status).toBe(status);
});

const siti = { phone: "62811", email: "siti@contoh.example" };

test.each([
  ["with an e-mail address", siti, { user_phone: "62811", user_email: siti.email }],
  ["with a new phone", siti, { user_phone: "62899", user_email: siti.email }],
  ["without an e-mail address", { phone: "62811" }, { user_phone: "62811", user_email: "" }],
])("a mother %s sees the father, who has none, and not herself", (_, user, own) => {
  const father = { user_name: "Ahmad", user_phone: "62812", user_email: "" };
  const users = [{ user_name: "Siti", ...own }, father];
  expect(othersOf({ id: 1, name: "Hana", users }, user)).toEqual([father]);
});

test("parents who share an e-mail address see each other", () => {
  const [mother, father] = ["62811", "62812"].map((user_phone) => ({ user_phone, user_email: siti.email }));
  expect(othersOf({ id: 1, name: "Hana", users: [mother, father] as never }, siti)).toEqual([father]);
});

test("a pupil with a madrasah has a formal school besides", () => {
  const school = { school_level: "smp", school_name: "Al-Hikmah" };
  expect(rowsOf({ ...school, madrasa_id: 3, madrasa_name: "Diniyah" })).toMatchObject({
    Madrasah: "Diniyah",
    "Sekolah Formal": "SMP Al-Hikmah",
  });
  const without = rowsOf(school);
  expect(without).toMatchObject({ Sekolah: "SMP Al-Hikmah" });
  expect(without).not.toHaveProperty("Madrasah");
});

test("what the school doesn't know has its own words", () => {
  expect(rowsOf({ name: "Nu'man", school_name: "Al-Hikmah" })).toMatchObject({
    Nama: "Nu'man",
    Sekolah: "Al-Hikmah",
    "Kelas Sekarang": "Belum Ada",
    "Tahun Keluar": "Masih Aktif",
  });
});

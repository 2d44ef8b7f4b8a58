import {
  alumniYears,
  blankValues,
  matchValues,
  type RegistrationValues,
  requestOf,
  storedValues,
  yearFault,
} from "../../src/features/alumni/register/values";

const siti = { id: 1, name: "Siti Rahmawati", phone: "6281200000201", email: "siti@contoh.example" };
const filled: RegistrationValues = {
  ...blankValues(siti),
  school: { id: 3, level: "sma", name: "SMA Baitul Vanora" },
  nis: "20050017",
  user_gender: "Perempuan",
  user_dob: new Date("1990-04-12T12:00:00+07:00"),
  user_whatsapp: "6281200000299",
  point: { lat: -6.9, long: 107.6 },
};

test("a request tells the day, the place and the number as they were chosen, and no student number", () => {
  const request = requestOf(filled, null, siti);
  expect(request).toMatchObject({
    user_dob: "1990-04-12T05:00:00.000Z",
    user_gender: "W",
    geolocation_current: "-6.9, 107.6",
    user_whatsapp: "6281200000299",
    user_phone: "6281200000299",
    province_name: "",
    school_level: "sma",
  });
  expect(Object.keys(request)).toHaveLength(39);
  expect(request).not.toHaveProperty("nis");
});

test("what was sent reads the same again", () => {
  const request = requestOf(filled, undefined, siti);
  expect(requestOf(storedValues(request), undefined, siti)).toEqual(request);
});

test.each([
  ["L", "Laki Laki"],
  ["P", "Perempuan"],
  [undefined, ""],
])("the school's books: gender %s", (gender, label) => {
  const found = matchValues({ id: 1, name: "Agus", gender, year_start: 0 });
  expect(found).toMatchObject({ user_name: "Agus", user_gender: label, user_pob: "", year_start: "" });
});

test.each([
  ["year_start", 2012, "Tahun masuk tidak boleh lebih besar dari tahun keluar"],
  ["year_start", 2010, ""],
  ["year_end", 2006, "Tahun kelur tidak boleh lebih kecil dari tahun masuk"],
  ["year_end", 2007, ""],
])("%s %i beside 2007 to 2010", (name, year, fault) => {
  expect(yearFault(name, year, { ...filled, year_start: "2007", year_end: 2010 })).toBe(fault);
});

test("the list of years includes a year that has just begun", () => {
  jest.useFakeTimers({ now: new Date(2031, 0, 1) });
  expect(alumniYears().slice(0, 2)).toEqual([2031, 2030]);
  jest.useRealTimers();
});

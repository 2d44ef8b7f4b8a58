import { type GeoPlace, placeLine } from "../../src/core/appServices";
import { billLines, lineAmount } from "../../src/features/admission/bills";
import {
  missingNumber,
  missingSchool,
  parentsBody,
  parentValues,
  selectedEntry,
  studentBody,
} from "../../src/features/admission/forms/bodies";
import type { Registrant, RegistrationCalendarEntry, StoredSchool } from "../../src/features/admission/records";
import { getFormLockedStatus, shownStatus } from "../../src/features/admission/status";

const candidate = (fields: Partial<Registrant> = {}): Registrant => ({ id: 1, nup: "PSB-1", ...fields });

describe("the price on a bill", () => {
  const line = { id: 1, amount: "1000000", alumni: "0.50" };
  it.each([
    { adj: undefined, alumnus: false, list: 1_000_000, payment: 1_000_000 },
    { adj: undefined, alumnus: true, list: 500_000, payment: 500_000 },
    { adj: 80, alumnus: false, list: 800_000, payment: 800_000 },
    { adj: 80, alumnus: true, list: 800_000, payment: 400_000 },
    { adj: 0, alumnus: false, list: 0, payment: 0 },
  ])("adjustment $adj, alumnus $alumnus", ({ adj, alumnus, list, payment }) => {
    expect(lineAmount({ ...line, adj }, alumnus, "list")).toBe(list);
    expect(lineAmount({ ...line, adj }, alumnus, "payment")).toBe(payment);
  });

  it("is what was paid, whatever the price is now", () => {
    expect(lineAmount({ ...line, amount: 750_000, adj: 80, paid: true }, true, "list")).toBe(750_000);
  });
});

describe("the bills", () => {
  const bills = [
    { id: 1, name: "Uang Pangkal", amount: 10, mandatory: 1 },
    { id: 2, name: "Alumni", amount: 10, mandatory: 1, alumni_only: 1 },
  ];
  it.each([
    { name: "bills for former pupils are offered to them alone", fields: {}, open: [1], paid: [] },
    { name: "the latest bill comes first", fields: { alumni: 1 }, open: [2, 1], paid: [] },
    { name: "a paid bill isn't offered", fields: { paid_bill_ids: '[{"id":"1","amount":5}]' }, open: [], paid: ["1"] },
    { name: "an unreadable list of payments counts as none", fields: { paid_bill_ids: "{" }, open: [1], paid: [] },
  ])("$name", ({ fields, open, paid }) => {
    const lines = billLines(bills, [], candidate(fields as Partial<Registrant>));
    expect(lines.open.map(({ id }) => id)).toEqual(open);
    expect(lines.paid.map(({ id }) => id)).toEqual(paid);
  });
});

const calendar = [
  { id: 41, school_id: 1, school_name: "SD", school_level: "sd", class_id: 11 },
  { id: 42, school_id: 2, school_name: "SMP", school_level: "smp", class_id: 21 },
  { id: 43, school_id: 2, school_name: "SMP", school_level: "smp", class_id: 22 },
] as RegistrationCalendarEntry[];

it("sends the chosen school's id with its name, class and period", () => {
  const body = studentBody({ values: { name: "Fatih", school_id: "2" }, calendar });
  expect(body).toMatchObject({ school: { id: "2", name: "SMP", level: "smp" }, class: { id: 21 }, period: 42 });
  expect(selectedEntry(calendar, { school_id: "2", period_id: "43" })?.class_id).toBe(22);
});

it.each([
  ["that is stored already, also before its village is known", "1, 2", undefined, undefined],
  ["that is new, without a village if that isn't known", "3, 4", undefined, null],
  ["that is new, with its village", "3, 4", { village_id: 9, village_name: "Sekaran" }, { id: 9, name: "Sekaran" }],
])("sends a position of the child's home %s", (_, geolocation, place, village) => {
  const stored = candidate({ geolocation: "1, 2" });
  const body = studentBody({ values: { geolocation }, calendar: [], stored, place: place as GeoPlace | undefined });
  expect({ village: undefined, ...body }).toMatchObject({ geolocation, village });
});

it("asks for the national pupil number only at schools whose pupils have one", () => {
  expect(missingNumber({}, calendar[0])).toBeUndefined();
  expect(missingNumber({}, calendar[1])).toMatch(/^Harap mengisi form NISN/);
  expect(missingNumber({ nisn: "1" }, calendar[1])).toBeUndefined();
});

it("asks for a school unless the calendar's first one is the only choice", () => {
  const [sd, smp, again] = calendar as [
    RegistrationCalendarEntry,
    RegistrationCalendarEntry,
    RegistrationCalendarEntry,
  ];
  const ula = { ...sd, school_id: 4, school_level: "ula" };
  const asks = (offered: RegistrationCalendarEntry[]) => !!missingSchool({}, offered);
  expect([[sd, smp], [ula, smp], [sd], [smp, again], [sd, ula]].map(asks)).toEqual([true, true, false, false, false]);
  expect(missingSchool({ school_id: "2" }, calendar)).toBeUndefined();
});

it("reads a parent's place and date of birth from the one text that the service keeps", () => {
  const values = { father_birth_place: "KOTA, BARU", father_birth_date: "1980-05-05", mother_birth_place: "Kendal" };
  const { father, mother } = parentsBody(values).parents;
  const stored = { father_place_date_birth: father.place_date_birth, mother_place_date_birth: mother.place_date_birth };
  expect(stored.father_place_date_birth).toBe("KOTA, BARU, 05 Mei 1980");
  expect(parentValues(candidate(stored))).toMatchObject({ ...values, mother_birth_date: undefined });
  const dated = { mother_birth_date: "1982-08-17" };
  const { place_date_birth: mother_place_date_birth } = parentsBody(dated).parents.mother;
  expect(parentValues(candidate({ mother_place_date_birth }))).toMatchObject({
    ...dated,
    mother_birth_place: undefined,
  });
});

it.each([
  { form: "forms_student", opens: { feeSettled: true } },
  { form: "forms_parent", opens: { registrant: candidate({ name: "Fatih", geolocation: "1, 2", school_id: 2 }) } },
  { form: "forms_school", opens: { registrant: candidate({ father_name: "A", mother_name: "B" }) } },
  { form: "forms_document", opens: { schools: 1 } },
  { form: "forms_special", opens: { documents: 5 } },
] as const)("$form is locked until the data that it needs from earlier forms is complete", ({ form, opens }) => {
  const nothing = { registrant: candidate(), schools: 0, documents: 4, feeSettled: false };
  expect(getFormLockedStatus(form, nothing)).toBe(true);
  expect(getFormLockedStatus(form, { ...nothing, ...opens })).toBe(false);
});

it("shows how far the family has come until the committee has decided", () => {
  expect([shownStatus(0, true), shownStatus(1, false), shownStatus(3, true)]).toEqual([1, 0, 3]);
});

test("a former school's address consists of the parts that are known", () => {
  const school = { city_name: "KOTA SEMARANG", province_name: "JAWA TENGAH" };
  expect(placeLine({ ...school, village_name: "SEKARAN", district_name: "GUNUNGPATI" } as StoredSchool).trim()).toBe(
    "Desa Sekaran, Kecamatan Gunungpati, Kota Semarang, Jawa Tengah",
  );
  expect(placeLine(school as StoredSchool).trim()).toBe("Kota Semarang, Jawa Tengah");
});

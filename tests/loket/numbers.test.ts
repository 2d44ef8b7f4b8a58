import { entriesOf, named } from "../../src/features/loket/contacts";
import { isNight } from "../../src/features/loket/night";
import { postpaidOperator, prepaidOperator } from "../../src/features/loket/operators";
import { providerOf } from "../../src/features/loket/topups";

test.each([
  ["081", undefined, undefined],
  ["0812", "TELKOMSEL", "TELKOMSEL HALO"],
  ["6281", "INDOSAT", "XL"],
  ["62812", "TELKOMSEL", "TELKOMSEL HALO"],
  ["0851234", "TELKOMSEL", "TELKOMSEL HALO"],
  ["085155123", "By.U", "TELKOMSEL HALO"],
  ["6285155123", undefined, "TELKOMSEL HALO"],
  ["081285155", undefined, "TELKOMSEL HALO"],
  ["0838123", "XL AXIS", "XL"],
  ["0859123", "XL AXIATA", "XL"],
  ["0815123", "INDOSAT", "INDOSAT"],
  ["0881123", "SMARTFREN", "SMARTFREN"],
  ["0899123", "TRI", "TRI"],
  ["0800123", undefined, undefined],
])("%s belongs to %s, with a contract to %s", (number, prepaid, postpaid) => {
  expect(prepaidOperator(number)?.provider_name).toBe(prepaid);
  expect(postpaidOperator(number)?.provider_name).toBe(postpaid);
});

test("demo accounts always see one operator", () => expect(prepaidOperator("", true)?.code).toBe("TSL"));

test.each([
  ["2026-12-23T16:30:00Z", false],
  ["2026-12-23T16:31:00Z", true],
  ["2026-12-23T17:29:00Z", true],
  ["2026-12-23T17:30:00Z", false],
])("at %s the notice about the night shows: %s", (time, night) => expect(isNight(new Date(time))).toBe(night));

test.each([
  ["OVO50", "OVO"],
  ["TPCS100", "TapCash"],
  ["XYZ1", undefined],
])("%s tops up %s", (code, name) => expect(providerOf(code)?.name).toBe(name));

test("contacts without a number are left out, and each number stands once", () => {
  const entries = entriesOf([
    { given: "Ali", numbers: [] },
    { given: "Siti", middle: "Nur", family: "Aini", numbers: ["0812", "0812", "+62 812"] },
    { given: "Budi", family: "Santoso", numbers: ["0813"] },
  ]);
  expect(entries).toEqual([
    { id: 0, name: "Siti Nur Aini", numbers: ["0812", "+62 812"] },
    { id: 1, name: "Budi Santoso", numbers: ["0813"] },
  ]);
  expect(named(entries, "san")).toHaveLength(1);
});

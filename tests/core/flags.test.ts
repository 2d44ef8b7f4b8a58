import { getUserRoles, isSet } from "../../src/core/roles";
import { sectionsOf } from "../../src/features/wallet/destinations/sections";
import { cardsOf } from "../../src/features/wallet/savings/cards";
import { isFound } from "../../src/features/wallet/transfer/recipient";

test.each([
  [0, false],
  ["0", false],
  [false, false],
  [null, false],
  [undefined, false],
  ["", false],
  ["false", false],
  [1, true],
  ["1", true],
  [true, true],
  ["2", true],
  ["true", true],
])("a flag that is sent as %p is set: %p", (flag, set) => {
  expect(isSet(flag)).toBe(set);
  const user = { id: 1, name: "Siti", phone: "0812", alumni: flag, teacher_madrasa: flag };
  expect(getUserRoles(user)).toEqual(set ? ["Alumni", "Guru"] : []);
  expect(cardsOf([{ code: "eva", enabled: flag }], [])).toHaveLength(set ? 1 : 0);
  expect(sectionsOf({ banks: [{ id: 1, name: "Bank BCA", displayed: flag }] })[0]?.rows).toHaveLength(set ? 1 : 0);
  expect(isFound({ status_savings: flag, failure_reason: "Tidak terdaftar" })).toBe(set);
});

test.each([1, "1", true, "true"])("a guardian's flag may be sent as %p", (wali) => {
  expect(getUserRoles({ id: 1, name: "Siti", phone: "0812", wali })).toEqual(["Wali"]);
});

import { isMadrasah } from "../../src/helpers/schools";

test("only madrasah and pesantren levels count as madrasah", () => {
  expect(["ponpes", "mahad_aly", "ma", "mts", "", undefined].map(isMadrasah)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});

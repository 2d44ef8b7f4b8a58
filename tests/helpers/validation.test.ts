import { alphanumeric, isPhoneNumberValid, phoneNumberError, validateEmail } from "../../src/helpers/validation";

test.each([
  ["Siti.Aminah@Pesantren.sch.ID", true],
  ["siti+wali@mail-1.co", true],
  ['"siti aminah"@mail.com', true],
  ["siti@[10.0.0.999]", true],
  ["siti@[10.0.0]", false],
  ["siti..aminah@mail.com", false],
  [".siti@mail.com", false],
  ["siti aminah@mail.com", false],
  ["siti\\@mail.com", false],
  ["si[ti@mail.com", false],
  ["siti@mail", false],
  ["siti@mail.c", false],
  ["siti@mail.com ", false],
  ["siti@@mail.com", false],
  ["", false],
  [undefined, false],
])("validateEmail(%p) is %p", (text, valid) => expect(validateEmail(text)).toBe(valid));

test("a long wrong address is refused at once", () => {
  const start = process.cpuUsage();
  for (const part of ["a", "a.", "a-", '"@', '"@a.', "1.1"])
    expect(validateEmail(`"${part.repeat(20_000)}!`) || validateEmail(`a@${part.repeat(20_000)}!`)).toBe(false);
  expect(process.cpuUsage(start).user).toBeLessThan(1_000_000);
});

test.each([
  ["", "Nomor Telepon tidak valid"],
  ["+62812345678", "Nomor Telepon tidak valid"],
  ["08123456", "Nomor Telepon minimal 9 karakter"],
  ["081234567", undefined],
  ["08123456789012", undefined],
  ["081234567890123", "Nomor Telepon maksimal 14 karakter"],
])("the phone number %p has the error %p", (text, error) => {
  expect(phoneNumberError(text)).toBe(error);
  expect(isPhoneNumberValid(text)).toBe(!error);
});

test("alphanumeric takes capitals and Arabic digits, but no small letters", () => {
  expect(["KTP_12-3 A", "٠٩", "Ktp", "A\n", ""].map((text) => alphanumeric.test(text))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

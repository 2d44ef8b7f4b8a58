import { isNewerVersion } from "../../src/core/version";

test.each([
  ["3.6.1.0", "3.6.1.3", true],
  ["3.6.1.3", "3.6.1.3", false],
  ["3.7.0.0", "3.6.9.9", false],
  ["3.9.0.0", "3.10.0.0", true],
  ["3.4.9.0", "3.5", true],
  ["3.5.7.2", "3.5", false],
  ["3.6", "3.6.0.1", true],
  ["3.x.0", "3.0.1", true],
])("after %s, is %s news? %s", (stored, candidate, newer) => expect(isNewerVersion(stored, candidate)).toBe(newer));

const { testEnvironment } = require("jest-expo/jest-preset");

// Jest runs this file once in each of its processes. When the tests are over, it gives these half a second to end, and
// otherwise takes them for stuck. Node needs longer than that to clear their memory. `exit` leaves it to the system.
process.once("exit", () => process.exit());

module.exports = require(testEnvironment);

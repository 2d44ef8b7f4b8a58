const { testEnvironment } = require("jest-expo/jest-preset");

// Jest runs this file once in each of its processes. When the tests are over, each process has half a second to end:
// then Jest reports it as stuck. Node.js needs longer to clear its memory. `process.exit` ends it without that.
process.once("exit", () => process.exit());

module.exports = require(testEnvironment);

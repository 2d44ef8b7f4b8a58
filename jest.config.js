const preset = require("jest-expo/jest-preset");

// These offer React Native an ES module, which jest has to translate first.
const modules = "immer|react-redux|@reduxjs/toolkit|@shopify/flash-list";

// The school's clocks, as in the journeys: its services tell local time.
process.env.TZ = "Asia/Jakarta";

module.exports = {
  preset: "jest-expo",
  setupFiles: ["@shopify/flash-list/jestSetup.js"],
  setupFilesAfterEnv: ["./tests/setup.ts"],
  // Tests mostly wait, as people do.
  maxWorkers: Math.ceil(require("node:os").availableParallelism() * 1.5),
  // Otherwise each worker would grow beyond a gigabyte, with what the tests leave behind.
  workerIdleMemoryLimit: "500MB",
  testSequencer: "./tests/sequencer.js",
  reporters: ["default", "./tests/reporter.js"],
  // With an empty cache the first import() of a screen is translated inside its test.
  testTimeout: 60_000,
  testMatch: ["<rootDir>/tests/**/*.test.ts?(x)"],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace("(?!", `(?!${modules}|`)),
};

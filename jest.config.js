const preset = require("jest-expo/jest-preset");

// Packages that offer React Native an ES module, which jest has to translate first.
const modules = "immer|react-redux|@reduxjs/toolkit|@shopify/flash-list";

// The school's time zone, as in the journeys of e2e/, since the services send local times.
process.env.TZ = "Asia/Jakarta";

module.exports = {
  preset: "jest-expo",
  setupFiles: ["@shopify/flash-list/jestSetup.js"],
  setupFilesAfterEnv: ["./tests/setup.ts"],
  // More workers than cores, since tests spend most of their time waiting.
  maxWorkers: Math.ceil(require("node:os").availableParallelism() * 1.5),
  // Jest replaces a worker that needs more memory than this. Tests leave data behind, which would add up to over a
  // gigabyte.
  workerIdleMemoryLimit: "500MB",
  testSequencer: "./tests/sequencer.js",
  reporters: ["default", "./tests/reporter.js"],
  // If jest's cache is empty, a test also has to wait until the screen that it opens is translated.
  testTimeout: 60_000,
  testMatch: ["<rootDir>/tests/**/*.test.ts?(x)"],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace("(?!", `(?!${modules}|`)),
};

const { existsSync } = require("node:fs");
const { join } = require("node:path");
const preset = require("jest-expo/jest-preset");
const { TOGETHER } = require("./scripts/together");

// Packages that offer React Native an ES module, which jest has to translate first.
const modules = "immer|react-redux|@reduxjs/toolkit|@shopify/flash-list";

// In a clean clone Jest still translates the code of a screen while a test waits for that screen. On a busy machine this
// can take minutes. Later the translated code lies in this folder.
const cacheDirectory = join(__dirname, "node_modules/.cache/jest");
const patience = existsSync(cacheDirectory) ? 30_000 : 300_000;
process.env.TEST_PATIENCE = `${patience}`;

// The school's time zone, as in the journeys of e2e/, since the services send local times.
process.env.TZ = "Asia/Jakarta";

module.exports = {
  preset: "jest-expo",
  setupFiles: ["@shopify/flash-list/jestSetup.js"],
  testEnvironment: "./tests/environment.js",
  setupFilesAfterEnv: ["./tests/setup.ts"],
  maxWorkers: TOGETHER,
  // Jest replaces a worker that needs more memory than this. Tests leave data behind, which would add up to over a
  // gigabyte. Large workers also take long to end, see tests/environment.js.
  workerIdleMemoryLimit: "300MB",
  testSequencer: "./tests/sequencer.js",
  reporters: ["default", "./tests/reporter.js"],
  cacheDirectory,
  testTimeout: 2 * patience,
  // If `.ci/run` stops half-way, a copy of the repository may be left here.
  modulePathIgnorePatterns: ["<rootDir>/dist/"],
  testMatch: ["<rootDir>/tests/**/*.test.ts?(x)"],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace("(?!", `(?!${modules}|`)),
};

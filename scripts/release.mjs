// Makes the release of an institution: `npm run website` for browsers, `npm run native` for phones.
import { createRequire } from "node:module";

await import("./ready.mjs");
const require = createRequire(import.meta.url);
const { getConfig } = require("expo/config");
const { load } = createRequire(require.resolve("expo"))("@expo/env");

process.env.NODE_ENV = "production";
load(process.cwd()); // .env.production
// The configuration ends everything here if a setting is missing. Expo itself would first delete the last release.
getConfig(process.cwd());
await import("expo/bin/cli");

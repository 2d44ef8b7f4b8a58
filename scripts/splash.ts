/**
 * Puts the institution's name, colour and logo into the splash screen of public/index.html, which a browser shows before
 * any script runs. Runs before `npm start`, before tests, and before each release.
 */
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { inkOn } from "../src/helpers/colour";
import { app_name, colors } from "../src/settings/app/institution.json";

const root = join(__dirname, "..");
const page = join(root, "public/index.html");
const name = app_name.replaceAll("&", "&amp;").replaceAll('"', "&quot;");
const logo = readFileSync(join(root, "src/settings/app/logo_white.png"), "base64");
const style = `--ground: ${colors.primary}; --ink: ${inkOn(colors.primary)}; --logo: url(data:image/png;base64,${logo})`;

const former = readFileSync(page, "utf8");
const current = former.replace(
  /<div id="splash".*>/,
  () => `<div id="splash" role="img" aria-label="${name}" style="${style}"></div>`,
);
// A development server reloads for each file that is written.
if (current !== former) writeFileSync(page, current);

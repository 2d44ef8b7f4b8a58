/**
 * Walks all journeys, or those that the command names: `npm run journeys transfer` in a browser, with the release
 * build, or `npm run phones transfer` on an imitated phone, with the scripts of that phone's release.
 */
import { fork } from "node:child_process";
import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { TOGETHER } from "../scripts/together";
import { findBrowser, NO_BROWSER } from "./findBrowser";
import { exportScripts, exportSite, FIRST_LOAD_LIMIT, firstLoad } from "./site";

const [where, ...chosen] = process.argv.slice(2);

/** Sorts the journeys, so that the longest start first. A long file takes long, and so do two shorter ones. */
const length = (name: string) =>
  ["broken-line", "development"].includes(name) ? Infinity : statSync(join(__dirname, `${name}.journey.ts`)).size;

let passed = 0;
const failed: string[] = [];

/**
 * Each journey runs in a process of its own, in which it may change the services' data and the clock. Its output is
 * printed in one piece.
 */
const walk = (name: string, browser: string) =>
  new Promise<void>((done) => {
    const journey = fork(join(__dirname, "walk.ts"), [name, browser], {
      stdio: ["ignore", "pipe", "pipe", "ipc"],
    });
    let output = "";
    for (const stream of [journey.stdout, journey.stderr])
      stream?.setEncoding("utf8").on("data", (text) => {
        output += text;
      });
    journey.on("close", (code) => {
      console.log(`\n${output.trimEnd()}`);
      passed += output.match(/^ {2}✓ /gm)?.length ?? 0;
      if (code !== 0) failed.push(name);
      done();
    });
  });

/** Builds the site, checks that its first load is small enough, and finds a browser to open it in. */
async function prepareBrowser() {
  await exportSite();
  const size = firstLoad();
  const fits = size <= FIRST_LOAD_LIMIT;
  console.log(`  ${fits ? "✓" : "✗"} first load: ${size.toFixed(0)} KB of at most ${FIRST_LOAD_LIMIT} KB`);
  if (fits) passed++;
  else failed.push("first load");

  const browser = await findBrowser();
  if (browser) return JSON.stringify(browser);
  console.log(`\n${NO_BROWSER} The journeys were left out.`);
  if (process.env.CI) failed.push("no browser");
}

async function main() {
  if (where === "handset") exportScripts();
  const browser = where === "handset" ? "" : await prepareBrowser();
  if (browser !== undefined) {
    const all = readdirSync(__dirname).flatMap((file) => /(.+)\.journey\.ts$/.exec(file)?.[1] ?? []);
    const waiting = chosen.length ? chosen : all.sort((one, other) => length(other) - length(one));
    const walkOn = async () => {
      for (let name = waiting.shift(); name; name = waiting.shift()) await walk(name, browser);
    };
    await Promise.all(Array.from({ length: TOGETHER }, walkOn));
  }
  console.log(`\n${passed} passed, ${failed.length} failed${failed.length ? `: ${failed.join(", ")}` : ""}`);
  process.exit(failed.length ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

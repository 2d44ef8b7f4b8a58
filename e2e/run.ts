/**
 * Walks the journeys, all or those named as in `npm run journeys transfer`: through the release build in real browsers, or
 * through the Android scripts on imitated phones, as in `npm run phones transfer`.
 */
import { fork } from "node:child_process";
import { readdirSync, statSync } from "node:fs";
import { availableParallelism, totalmem } from "node:os";
import { join } from "node:path";
import { setTimeout } from "node:timers/promises";
import { DAY, HOUR } from "../backend/clock";
import { findBrowser, NO_BROWSER } from "./findBrowser";
import { exportScripts, exportSite, FIRST_LOAD_LIMIT, firstLoad } from "./site";

const [where, ...chosen] = process.argv.slice(2);

// On a Mac little memory is ever free: what programs leave holds copies of files.
const memory = process.platform === "darwin" ? totalmem() / 2 : process.availableMemory();
/** How many go on side by side: each takes half a gigabyte, and waits for a third of its time. */
const TOGETHER = Math.ceil(Math.min(availableParallelism() * 1.5, memory / 2 ** 29));

/** What takes longest goes first: a long file, but for two that are longer than they look. */
const length = (name: string) =>
  ["broken-line", "development"].includes(name) ? Infinity : statSync(join(__dirname, `${name}.journey.ts`)).size;

/** What a journey takes at most. One that would pass Jakarta's midnight begins after it: its services' data are of one day. */
const JOURNEY = 5 * 60_000;
const untilMidnight = () => DAY - ((Date.now() + 7 * HOUR) % DAY);

let passed = 0;
const failed: string[] = [];

/** Each has a process of its own, whose services and clock it may change. What it says comes out as a whole. */
const walk = (name: string, browser: string) =>
  new Promise<void>((done) => {
    const journey = fork(join(__dirname, "walk.ts"), [name, browser], {
      stdio: ["ignore", "pipe", "pipe", "ipc"],
    });
    let told = "";
    for (const stream of [journey.stdout, journey.stderr])
      stream?.setEncoding("utf8").on("data", (text) => {
        told += text;
      });
    journey.on("close", (code) => {
      console.log(`\n${told.trimEnd()}`);
      passed += told.match(/^ {2}✓ /gm)?.length ?? 0;
      if (code !== 0) failed.push(name);
      done();
    });
  });

/** Makes the site, which must stay light, and finds a browser to open it in. */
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
      for (let name = waiting.shift(); name; name = waiting.shift()) {
        if (untilMidnight() < JOURNEY) {
          console.log(`\n${name} waits for midnight in Jakarta.`);
          await setTimeout(untilMidnight());
        }
        await walk(name, browser);
      }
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

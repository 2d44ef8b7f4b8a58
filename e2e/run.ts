/** Walks the journeys through the release build in real browsers: all, or those named as in `npm run journeys transfer`. */
import { fork } from "node:child_process";
import { readdirSync, statSync } from "node:fs";
import { availableParallelism, totalmem } from "node:os";
import { join } from "node:path";
import { setTimeout } from "node:timers/promises";
import { DAY, HOUR } from "../backend/clock";
import { type Browser, findBrowser, NO_BROWSER } from "./findBrowser";
import { exportSite, FIRST_LOAD_LIMIT, firstLoad } from "./site";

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
let failed = 0;

/** Each has a process of its own, whose services and clock it may change. What it says comes out as a whole. */
const walk = (name: string, browser: Browser) =>
  new Promise<void>((done) => {
    const journey = fork(join(__dirname, "walk.ts"), [name, JSON.stringify(browser)], {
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
      if (code !== 0) failed++;
      done();
    });
  });

async function main() {
  await exportSite();
  const size = firstLoad();
  const fits = size <= FIRST_LOAD_LIMIT;
  console.log(`  ${fits ? "✓" : "✗"} first load: ${size.toFixed(0)} KB of at most ${FIRST_LOAD_LIMIT} KB`);
  if (fits) passed++;
  else failed++;

  const browser = await findBrowser();
  if (browser) {
    const all = readdirSync(__dirname).flatMap((file) => /(.+)\.journey\.ts$/.exec(file)?.[1] ?? []);
    const chosen = process.argv.slice(2);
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
  } else {
    console.log(`\n${NO_BROWSER} The journeys were left out.`);
    if (process.env.CI) failed++;
  }
  console.log(`\n${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

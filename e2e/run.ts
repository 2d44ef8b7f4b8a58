/** Walks the journeys through the release build in a real browser: all, or those named as in `npm run journeys transfer`. */
import { readdirSync, writeFileSync } from "node:fs";
import { resetBackend } from "../backend/app";
import { browserPath, openPhone, qrFilm } from "./browser";
import type { Journey, Step } from "./journey";
import { PATIENCE, Phone } from "./phone";
import { exportSite, FIRST_LOAD_LIMIT, firstLoad, OUTPUT, openSite } from "./site";

// The services tell some times without their zone, as the phone's own.
process.env.TZ = "Asia/Jakarta";

const FILM = `${OUTPUT}/camera.y4m`;

let passed = 0;
let failed = 0;

function report(ok: boolean, name: string, detail = "") {
  if (ok) passed++;
  else failed++;
  console.log(`  ${ok ? "✓" : "✗"} ${name}${detail && `\n${detail}`}`);
}

/** A step that fails ends its journey: what follows stands on it. */
class Stopped extends Error {}

async function walk(file: string, browser: string, address: string) {
  const { journey } = (await import(`./${file}`)) as { journey: Journey };
  console.log(`\n${journey.title}`);
  resetBackend();
  if (journey.camera) writeFileSync(FILM, qrFilm(journey.camera));
  const { browser: opened, page } = await openPhone(browser, journey.camera && FILM);
  page.setDefaultTimeout(PATIENCE);
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(error.message));

  const step: Step = async (name, act) => {
    try {
      await act();
      if (errors.length) throw new Error(`The page failed: ${errors.join("\n")}`);
      report(true, name);
    } catch (error) {
      const picture = `${OUTPUT}/${file.replace(".journey.ts", "")}-${name.replace(/\W+/g, "-")}.png`;
      await page.screenshot({ path: picture }).catch(() => {});
      report(false, name, `${(error as Error).message}\n${errors.join("\n")}\nScreenshot: ${picture}`);
      throw new Stopped();
    }
  };
  try {
    await journey.walk(new Phone(page, address), step);
  } catch (error) {
    if (!(error instanceof Stopped)) throw error;
  } finally {
    await opened.close();
  }
}

async function main() {
  exportSite();
  const size = firstLoad();
  report(size <= FIRST_LOAD_LIMIT, `first load: ${size.toFixed(0)} KB of at most ${FIRST_LOAD_LIMIT} KB`);

  const browser = browserPath();
  if (browser) {
    const site = await openSite();
    const chosen = process.argv.slice(2).map((name) => `${name}.journey.ts`);
    const all = readdirSync(__dirname).filter((name) => name.endsWith(".journey.ts"));
    for (const file of chosen.length ? chosen : all) await walk(file, browser, site.address);
    site.close();
  } else {
    console.log(
      "\nNo browser was found, so the journeys were left out. Install Chromium (apt-get install chromium) or set BROWSER_PATH.",
    );
    if (process.env.CI) failed++;
  }
  console.log(`\n${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

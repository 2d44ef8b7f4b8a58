/**
 * Measures how quickly the release build starts and scrolls on this machine, and prints what it should reach beside
 * that.
 */
import "./jakarta";
import type { Page } from "playwright-core";
import { resetBackend } from "../backend/app";
import { listen } from "../backend/serve";
import { openPhone } from "./browser";
import { type Browser, findBrowser, NO_BROWSER } from "./findBrowser";
import {
  citiesTime,
  manyAlumni,
  manyBills,
  manyCheckups,
  manyCities,
  manyDonors,
  manyLoanBills,
  manyMembers,
  manyOnRoll,
  manyParticipants,
  manyPupils,
  manyPurchases,
  manyRecitations,
  manyReports,
  manyVerses,
  newLoan,
} from "./longLists";
import { markingTime } from "./markingTime";
import { Phone } from "./phone";
import { signedIn } from "./signedIn";
import { exportSite, FIRST_LOAD_LIMIT, firstLoad, openSite } from "./site";

/**
 * An odd number, so that the middle value is one that was really measured.
 */
const RUNS = 5;
/**
 * The median, which a single slow run does not move. Of five values it takes the third smallest,
 * of an even number the upper of the two in the middle, and of none it gives NaN. It sorts the
 * array it is given in place.
 */
const middle = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/**
 * Prints one row of the table: the name filled up to 60 characters, the value aligned right in 10,
 * then the aim.
 */
function show(name: string, value: string, aim = "") {
  console.log(`${name.padEnd(60)}${value.padStart(10)}   ${aim}`);
}

/** Imitates a cheap phone, whose processor is slower, and a weak connection. */
interface Hindrance {
  /**
   * How many times slower the processor runs; 1, the default, leaves it as it is.
   */
  slowdown?: number;
  weakLine?: boolean;
}

/**
 * Opens a phone of its own for each measurement, so nothing stored by one run helps the next. The
 * hindrances are set before `measure` loads its first page, so they hold for the whole load.
 */
async function onPhone<Result>(
  browser: Browser,
  { slowdown = 1, weakLine }: Hindrance,
  measure: (page: Page) => Promise<Result>,
) {
  const phone = await openPhone(browser);
  const devtools = await phone.context.newCDPSession(phone.page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  // The browser wants bytes a second: 1,600,000 bits are 200,000 bytes down, and half of that goes
  // up. The latency is in milliseconds.
  const bytes = 1_600_000 / 8;
  const line = { offline: false, latency: 150, downloadThroughput: bytes, uploadThroughput: bytes / 2 };
  if (weakLine) await devtools.send("Network.emulateNetworkConditions", line);
  const result = await measure(phone.page);
  await phone.browser.close();
  return result;
}

/** Runs in the page. Notes when the splash screen and the tabs first show, the longest task, and the fonts' size. */
function watch() {
  // Zero means not seen yet, which is how the observer below records just the first time that
  // something shows.
  const seen = { splash: 0, home: 0, task: 0, fonts: 0 };
  // Playwright sends this function to the page as text, so it can use nothing from this module. It
  // leaves its notes on `window`, where `start` reads them.
  Object.assign(window, { seen });
  // Browsers report tasks of more than 50 ms here, so the value stays 0 if none took that long.
  // `buffered` also delivers those from before the observer began.
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) seen.task = Math.max(seen.task, duration);
  }).observe({ type: "longtask", buffered: true });
  new PerformanceObserver((list) => {
    // `transferSize` is what came over the line, compressed and with headers, and is 0 for a file
    // from the cache. Dividing by 1024 gives KB.
    for (const entry of list.getEntries())
      if (/\.(ttf|woff2)$/.test(entry.name)) seen.fonts += (entry as PerformanceResourceTiming).transferSize / 1024;
  }).observe({ type: "resource", buffered: true });
  new MutationObserver(() => {
    if (!seen.splash && document.querySelector("[aria-label=Dunavi]")) seen.splash = performance.now();
    if (!seen.home && document.querySelector("[role=tab]")) seen.home = performance.now();
  }).observe(document, { childList: true, subtree: true });
}

/**
 * Has to match the object that `watch` fills, because the way through `window` loses its type.
 */
type Seen = { splash: number; home: number; task: number; fonts: number };

/** A signed-in user opens the application, of which the browser has stored nothing yet. */
const start = (address: string) => async (page: Page) => {
  await signedIn(new Phone(page, address), "081200000201");
  // Set up before the load, so that the observers are in place when the application's first script
  // runs.
  await page.addInitScript(watch);
  await page.goto(address);
  await page.getByRole("tab").first().waitFor();
  // Long tasks and fonts may still come after the tabs are there; two more seconds let them count.
  await page.waitForTimeout(2000);
  return page.evaluate(() => (window as unknown as { seen: Seen }).seen);
};

/** The time that even the smallest page needs. */
const openWord = (address: string) => async (page: Page) => {
  await page.goto(address);
  await page.waitForTimeout(500);
  // The first moment with any content on the screen, counted from the start of the load; NaN if
  // the browser has not recorded one.
  return page.evaluate(() => performance.getEntriesByName("first-contentful-paint")[0]?.startTime ?? Number.NaN);
};

/**
 * Runs one after the other, as runs side by side would share the processor and slow each other
 * down.
 */
async function repeat<Result>(measure: () => Promise<Result>) {
  const results: Result[] = [];
  while (results.length < RUNS) results.push(await measure());
  return results;
}

/**
 * A touch that ends has no position, so `x` and `y` are left out for it.
 */
type Finger = (type: "touchStart" | "touchMove" | "touchEnd", x?: number, y?: number) => Promise<unknown>;

/** Counts the frames a second while a finger moves over a screen. */
const framesOf =
  (open: (page: Page) => Promise<unknown>, move: (page: Page, finger: Finger) => Promise<void>) =>
  async (page: Page) => {
    await open(page);
    // Lets the loading and drawing of the screen end, so that the frames counted are those of the
    // movement.
    await page.waitForTimeout(3000);
    const devtools = await page.context().newCDPSession(page);
    await page.evaluate(() => {
      // Each frame notes its time and asks for the next, and this goes on until the page is
      // closed. `Object.assign` puts the same array on `window`, not a copy, so later frames are
      // found there too.
      const film = {
        frames: [] as number[],
        next(time: number) {
          film.frames.push(time);
          requestAnimationFrame(film.next);
        },
      };
      Object.assign(window, film);
      requestAnimationFrame(film.next);
    });
    await move(page, (type, x, y) =>
      devtools.send("Input.dispatchTouchEvent", {
        type,
        touchPoints: x === undefined || y === undefined ? [] : [{ x, y }],
      }),
    );
    return page.evaluate(() => {
      const { frames } = window as unknown as { frames: number[] };
      // Divides the gaps between frames by the time they took: 301 frames over 5,000 ms are 300
      // gaps, or 60 a second.
      return ((frames.length - 1) * 1000) / ((frames.at(-1) ?? 0) - (frames[0] ?? 0));
    });
  };

/** Scrolls a list with quick swipes between two heights of the screen. Fails if the list moves by less than `least`. */
const fling = (open: (page: Page) => Promise<unknown>, bottom = 700, top = 100, least = 2000) =>
  framesOf(open, async (page, finger) => {
    // Each swipe moves up in steps of 40 pixels, with the default heights from 700 to 140, and
    // lets go at once so that the list glides on. The pause of 600 ms counts as well, since the
    // gliding has to be smooth too.
    for (let throws = 0; throws < 8; throws++) {
      await finger("touchStart", 195, bottom);
      for (let y = bottom - 40; y > top; y -= 40) await finger("touchMove", 195, y);
      await finger("touchEnd");
      await page.waitForTimeout(600);
    }
    // Which element scrolls differs from screen to screen, so the furthest scrolled `div` counts.
    const scrolled = await page.evaluate(() =>
      Math.max(...[...document.querySelectorAll("div")].map(({ scrollTop }) => scrollTop)),
    );
    // A list that never opened or did not move would give a fine number of frames, so that must
    // not pass as a result.
    if (scrolled < least) throw new Error(`The list moved by ${scrolled} pixels only.`);
  });

const slide = (open: (page: Page) => Promise<unknown>) =>
  framesOf(open, async (page, finger) => {
    const { x = 0, y = 0, width = 0, height = 0 } = (await page.getByRole("slider").first().boundingBox()) ?? {};
    const middle = y + height / 2;
    await finger("touchStart", x + 10, middle);
    for (let step = 0; step < 200; step++) {
      // The finger goes from the right end to the left and back: step 0 gives the full width, step
      // 100 gives nothing, step 199 gives 99 per cent. It keeps 10 pixels away from both ends.
      await finger("touchMove", x + 10 + (Math.abs(100 - step) / 100) * (width - 20), middle);
      await page.waitForTimeout(10);
    }
    await finger("touchEnd");
  });

const seconds = (values: number[]) => `${(middle(values) / 1000).toFixed(2)} s`;

/**
 * Builds and serves the site first, then prints each result as soon as it has it. Loading is
 * measured first, then scrolling and the slider, and at last the answers to a tap. One failure
 * ends the whole run.
 */
async function main() {
  const browser = await findBrowser();
  if (!browser) throw new Error(NO_BROWSER);
  await exportSite();
  const { address, close } = await openSite();
  console.log();
  show("", "measured", "aim");
  show("first load, compressed", `${firstLoad().toFixed(0)} KB`, `at most ${FIRST_LOAD_LIMIT} KB`);
  // The empty note marks the run without hindrances; it is also the one for which the size of the
  // fonts is printed.
  const cases: [note: string, hindrance: Hindrance, homeAim?: string, taskAim?: string][] = [
    ["", {}, "", "at most 200 ms"],
    [", processor slowed four times", { slowdown: 4 }],
    [", and 1.6 Mbit/s with 150 ms", { slowdown: 4, weakLine: true }, "4 s"],
  ];
  for (const [note, hindrance, homeAim, taskAim] of cases) {
    const seen = await repeat(() => onPhone(browser, hindrance, start(address)));
    if (!note) show("fonts of the home screen, compressed", `${middle(seen.map(({ fonts }) => fonts)).toFixed(0)} KB`);
    show(`splash screen${note}`, seconds(seen.map(({ splash }) => splash)), "0.5 s");
    show(`home screen${note}`, seconds(seen.map(({ home }) => home)), homeAim);
    show(`longest task${note}`, `${middle(seen.map(({ task }) => task)).toFixed(0)} ms`, taskAim);
  }
  // A server for a page of one word shows how much of the times above is due to the slow phone and
  // line alone.
  const word = await listen(() => new Response("<p>Lumora</p>", { headers: { "Content-Type": "text/html" } }));
  const opened = openWord(`http://localhost:${word.port}`);
  const times = await repeat(() => onPhone(browser, { slowdown: 4, weakLine: true }, opened));
  show("a page of one word, on such a phone and line", seconds(times));
  // Each list is opened and flung once, on an unhindered phone. The rows that one of them adds to
  // `db` are still there for the next.
  for (const [what, open] of [
    ["5,000 rows", (page: Page) => page.goto(`${address}/development/list`)],
    ["120 bills", manyBills(address)],
    ["500 checkups", manyCheckups(address)],
    ["500 purchases", manyPurchases(address)],
    ["300 recitations", manyRecitations(address)],
    ["60 pupils of a study group", manyMembers(address)],
    ["500 reports", manyReports(address)],
    ["60 pupils of a lesson", manyPupils(address)],
    ["500 participants of an activity", manyParticipants(address)],
    ["2,000 donors", manyDonors(address)],
    ["500 bills of loans", manyLoanBills(address)],
    ["3,000 alumni", manyAlumni(address)],
    ["a roll of 300 pupils", manyOnRoll(address)],
    ["286 verses", manyVerses(address)],
  ] as const)
    show(`frames a second, flinging ${what}`, (await onPhone(browser, {}, fling(open))).toFixed(0), "at least 50");
  const openCities = async (page: Page) => {
    await manyCities(address)(page);
    await new Phone(page, address).tap("Tempat Lahir");
  };
  // The list of cities takes up just a part of the screen, so the finger stays between the heights
  // 580 and 340.
  const thrown = await onPhone(browser, {}, fling(openCities, 580, 340));
  show("frames a second, flinging 514 cities", thrown.toFixed(0), "at least 50");
  const openShop = async (page: Page) => {
    await page.goto(`${address}/development/gallery`);
    await new Phone(page, address).tap("The shop");
  };
  // This screen is shorter than the long lists, so moving by 1,000 pixels is enough.
  const browsed = await onPhone(browser, {}, fling(openShop, 700, 200, 1000));
  show("frames a second, flinging the shop's first screen", browsed.toFixed(0), "at least 50");
  const slid = await onPhone(browser, {}, slide(newLoan(address)));
  show("frames a second, while a finger moves a slider", slid.toFixed(0), "at least 50");
  for (const [what, open, marking] of [
    ["status", manyPupils(address), { label: "Status Abdullah Kurniawan", from: "Hadir", to: "Sakit" }],
    ["mark", manyOnRoll(address), { label: "Abdullah Hakim", from: "Belum", to: "Gagal" }],
  ] as const) {
    // Fresh data before each run, so that the row shows the status in `from` again, which
    // `markingTime` looks for, and the list is filled up from the same pupils.
    const marked = await repeat(() => {
      resetBackend();
      return onPhone(browser, { slowdown: 4 }, markingTime(open, marking));
    });
    const took = `${middle(marked).toFixed(0)} ms`;
    show(`a chosen ${what} on its row, processor slowed four times`, took, "at most 100 ms");
  }
  const cities = await repeat(() => onPhone(browser, { slowdown: 4 }, citiesTime(address)));
  show("514 cities after a tap, processor slowed four times", `${middle(cities).toFixed(0)} ms`, "at most 300 ms");
  word.close();
  close();
  // Ends the process even if something still keeps it busy.
  process.exit();
}

// A failure anywhere above, also a list that did not move far enough, is printed and gives the
// exit code 1.
main().catch((error) => {
  console.error(error);
  process.exit(1);
});

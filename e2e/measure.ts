/** How quickly the release build starts and scrolls on this machine, beside what it should reach. */
import type { Page } from "playwright-core";
import { browserPath, openPhone } from "./browser";
import { manyBills } from "./manyBills";
import { exportSite, FIRST_LOAD_LIMIT, firstLoad, openSite } from "./site";

const RUNS = 5;
const middle = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

function show(name: string, value: string, aim = "") {
  console.log(`${name.padEnd(44)}${value.padStart(10)}   ${aim}`);
}

async function onPhone<Result>(browser: string, slowdown: number, measure: (page: Page) => Promise<Result>) {
  const phone = await openPhone(browser);
  // Somebody who has seen the slides.
  await phone.context.addInitScript(() =>
    localStorage.setItem("Dunavi_storage", JSON.stringify({ main: { onboarded: false } })),
  );
  const devtools = await phone.context.newCDPSession(phone.page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  const result = await measure(phone.page);
  await phone.browser.close();
  return result;
}

/** Runs in the page: notes when the splash screen and the tabs first stand there, and how long tasks take. */
function watch() {
  const seen = { splash: 0, home: 0, task: 0 };
  Object.assign(window, { seen });
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) seen.task = Math.max(seen.task, duration);
  }).observe({ type: "longtask", buffered: true });
  new MutationObserver(() => {
    if (!seen.splash && document.querySelector("[aria-label=Dunavi]")) seen.splash = performance.now();
    if (!seen.home && document.querySelector("[role=tab]")) seen.home = performance.now();
  }).observe(document, { childList: true, subtree: true });
}

const start = (address: string) => async (page: Page) => {
  await page.addInitScript(watch);
  await page.goto(address);
  await page.getByRole("tab").first().waitFor();
  await page.waitForTimeout(2000);
  return page.evaluate(() => (window as unknown as { seen: { splash: number; home: number; task: number } }).seen);
};

const fling = (open: (page: Page) => Promise<unknown>) => async (page: Page) => {
  await open(page);
  await page.waitForTimeout(3000);
  const devtools = await page.context().newCDPSession(page);
  await page.evaluate(() => {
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
  for (let throws = 0; throws < 8; throws++) {
    const finger = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
      devtools.send("Input.dispatchTouchEvent", { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
    await finger("touchStart", 700);
    for (let y = 660; y > 100; y -= 40) await finger("touchMove", y);
    await finger("touchEnd");
    await page.waitForTimeout(600);
  }
  return page.evaluate(() => {
    const { frames } = window as unknown as { frames: number[] };
    const scrolled = Math.max(...[...document.querySelectorAll("div")].map(({ scrollTop }) => scrollTop));
    if (scrolled < 5000) throw new Error(`The list moved by ${scrolled} pixels only.`);
    return ((frames.length - 1) * 1000) / ((frames.at(-1) ?? 0) - (frames[0] ?? 0));
  });
};

async function main() {
  const browser = browserPath();
  if (!browser) throw new Error("Install Chromium (apt-get install chromium) or set BROWSER_PATH.");
  exportSite();
  const { address, close } = await openSite();
  console.log();
  show("", "measured", "aim");
  show("first load, compressed", `${firstLoad().toFixed(0)} KB`, `at most ${FIRST_LOAD_LIMIT} KB`);
  for (const [slowdown, note, splashAim, taskAim] of [
    [1, "", "0.5 s", "at most 200 ms"],
    [4, ", processor slowed four times", "1.8 s", ""],
  ] as const) {
    const runs: Awaited<ReturnType<ReturnType<typeof start>>>[] = [];
    for (let run = 0; run < RUNS; run++) runs.push(await onPhone(browser, slowdown, start(address)));
    const seconds = (key: "splash" | "home") => `${(middle(runs.map((run) => run[key])) / 1000).toFixed(2)} s`;
    show(`splash screen${note}`, seconds("splash"), splashAim);
    show(`home screen${note}`, seconds("home"));
    show(`longest task${note}`, `${middle(runs.map(({ task }) => task)).toFixed(0)} ms`, taskAim);
  }
  for (const [what, open] of [
    ["5,000 rows", (page: Page) => page.goto(`${address}/development/list`)],
    ["120 bills", manyBills(address)],
  ] as const)
    show(`frames a second, flinging ${what}`, (await onPhone(browser, 1, fling(open))).toFixed(0), "at least 50");
  close();
  process.exit();
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

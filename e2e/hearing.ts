import { source } from "axe-core";
import type { Page } from "playwright-core";

/** The rules of WCAG, levels A and AA. */
const options = {
  runOnly: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa"],
  rules: {
    // Wrongly reports that the name "Kamis, 24 Desember 2026" doesn't contain the visible text "Kam 24".
    "label-content-name-mismatch": { enabled: false },
  },
  resultTypes: ["violations"],
  elementRef: true,
  selectors: false,
  iframes: false,
  preload: false,
};

/**
 * For how many milliseconds a page with faults is checked again and again. What still moves or fades may have faults
 * that soon go, but not so soon if the machine is busy.
 */
const FADING = 10_000;

/**
 * Fails if something on the page can't be heard with a screen reader or reached with the keyboard. If windows lie over
 * each other, only the topmost is checked, since a screen reader reads no other.
 */
export async function hear(page: Page): Promise<void> {
  let faults: string[] = [];
  for (const end = Date.now() + FADING; Date.now() < end; await page.waitForTimeout(300)) {
    if (!(await page.evaluate("!!window.axe"))) await page.evaluate(source);
    faults = await page.evaluate(async (options) => {
      const { axe } = window as unknown as { axe: typeof import("axe-core") };
      // Whoever uses a keyboard presses this key first, and then long texts can get the focus.
      dispatchEvent(new KeyboardEvent("keydown", { key: "Tab" }));
      const front = Array.from(document.querySelectorAll("[role=dialog]")).at(-1) ?? document;
      const { violations } = await axe.run(front, options as object);
      // axe-core doesn't notice when the keyboard's focus stops at something that a screen reader doesn't name.
      const stops = Array.from(front.querySelectorAll('[role=presentation][tabindex="0"]'));
      const found = violations.flatMap(({ help, nodes }) =>
        nodes.map(({ element = document.body }) => ({ help, element })),
      );
      return [...found, ...stops.map((element) => ({ help: "The focus stops at nothing", element }))].map(
        ({ help, element }) => {
          const tag = (element.cloneNode() as Element).outerHTML.replace(/ (class|style)="[^"]*"/g, "");
          return `${help}: ${tag} ${element.textContent?.slice(0, 60)}`;
        },
      );
    }, options);
    if (!faults.length) return;
  }
  throw new Error(["Not everybody can use this page.", ...faults].join("\n  "));
}

import { source } from "axe-core";
import type { Page } from "playwright-core";

/** The rules of WCAG, levels A and AA. */
const options = {
  runOnly: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa"],
  rules: {
    // Takes "Kamis, 24 Desember 2026" for another name than the "Kam 24" that it stands for.
    "label-content-name-mismatch": { enabled: false },
  },
  resultTypes: ["violations"],
  elementRef: true,
  selectors: false,
  iframes: false,
  preload: false,
};

/** What moves or fades is looked at again: only what stays counts. */
const LOOKS = 5;

/**
 * Whether what the page shows can also be heard, and reached with the keyboard. Of windows that lie over each other the
 * topmost counts, as it does for a screen reader.
 */
export async function hear(page: Page): Promise<void> {
  let faults: string[] = [];
  for (let look = 0; look < LOOKS; look++) {
    if (look) await page.waitForTimeout(300);
    if (!(await page.evaluate("!!window.axe"))) await page.evaluate(source);
    faults = await page.evaluate(async (options) => {
      const { axe } = window as unknown as { axe: typeof import("axe-core") };
      const front = Array.from(document.querySelectorAll("[role=dialog]")).at(-1) ?? document;
      const { violations } = await axe.run(front, options as object);
      // No rule asks whether the keyboard stops where a screen reader finds nothing.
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
